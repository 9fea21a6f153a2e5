import { experiments } from '@libs/platform/services/experiments';

/** Knows which variant of a feature this user gets. */
export const experiment = experiments;

/** For code outside components; these follow changes with `useAmplitudeFeatureFlag`. */
export const getFeatureFlag = (key: string, defaultValue: boolean) => {
  const { value } = experiment.variant(key);
  return value === undefined ? defaultValue : value === 'on';
};
