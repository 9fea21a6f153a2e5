import { formatNumberWithCommas } from '@libs/common/format/numbers';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { useUnits } from '@libs/common/units';
import { distance } from '@turf/distance';

import { useMapContext } from '@/map/state/MapContext';

/** How far a place is from the user: "1,204.5 miles away". Nothing while the user's position is unknown. */
export const useDistanceText = (place: Coordinates) => {
  const { formatDistance } = useUnits();
  const user = useMapContext(({ userLocationCoords }) => userLocationCoords);
  if (!user) return undefined;
  const { value, unit } = formatDistance(distance(user, place, { units: 'miles' }), { digits: 2 });
  return `${formatNumberWithCommas(Number(value))} ${unit} away`;
};
