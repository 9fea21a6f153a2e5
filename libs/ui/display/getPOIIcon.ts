import * as pictures from '@libs/ui/assets/ImageAssets';
import type { Picture } from '@libs/ui/assets/picture';

const kinds = {
  1: 'Restroom',
  2: 'BoatRamp',
  3: 'AccessPoint',
  4: 'Parking',
  5: 'Lodging',
  6: 'Bridge',
  7: 'Campsite',
  8: 'Dam',
  9: 'Miscellaneous',
  10: 'Lodging',
  11: 'Shop',
  12: 'Hazard',
  13: 'FlowStation',
  14: 'Handicap',
  15: 'Rapids',
  16: 'ConservationSite',
  17: 'Waterfall',
} as const;

/** The picture of a kind of place, by the server's id of the kind. */
export const getPOIIcon = (typeId: string | number | null | undefined, dark: boolean): Picture => {
  const kind = kinds[Number(typeId) as keyof typeof kinds] ?? 'Miscellaneous';
  // oxlint-disable-next-line import/namespace -- the types check the name
  return pictures[`PoisTd${dark ? 'Dark' : 'Light'}${kind}Img`];
};
