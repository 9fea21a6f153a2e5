import { simulation } from '../simulator';
import type * as phone from './storeVersion';

/** A page is always the newest version. */
export const checkStoreVersion: typeof phone.checkStoreVersion = async () =>
  simulation.getState().storeVersion ?? { isNeeded: false, storeUrl: '' };
