import { simulation } from '../simulator';
import type * as phone from './storeReview';

/** There is no store to write in: only tests see that the question was asked. */
export const askForReview: typeof phone.askForReview = async () => {
  simulation.setState(({ reviewRequests }) => ({ reviewRequests: reviewRequests + 1 }));
  return true;
};
