import { isAvailableAsync, requestReview } from 'expo-store-review';

/** Whether the system was asked. It decides by itself whether the user sees its question, and never tells. */
export const askForReview = async () => {
  const isAvailable = await isAvailableAsync();
  if (isAvailable) await requestReview();
  return isAvailable;
};
