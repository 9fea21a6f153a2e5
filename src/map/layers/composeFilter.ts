import type { Expression } from '@/map/state/layerKit/expressions';

/** Countries that the international tiles hold, too, but that have tiles of their own. */
export const useHiddenIntlCountries = () => hiddenCountries;
const hiddenCountries = ['CA'];

/** A layer's filter without the features of some countries. */
export const composeFilter = (
  filter: Expression | undefined,
  hidden: readonly string[] | undefined,
): Expression | undefined => {
  if (!hidden?.length) return filter;
  const elsewhere: Expression = ['!', ['in', ['get', 'country'], ['literal', [...hidden]]]];
  return filter ? ['all', filter, elsewhere] : elsewhere;
};
