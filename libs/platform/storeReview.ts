import { isAvailableAsync, requestReview } from 'expo-store-review';

/** The system decides whether the user sees its question, and never tells. */
export const askForReview = async () => {
  if (await isAvailableAsync()) await requestReview();
};
