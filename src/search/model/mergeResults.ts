import { suggestCoordinates } from './coordinateInput';
import type { GeocodedPlace, WaterSearchItem } from './records';

/**
 * Where a town ranks among the hits for a text: from 0, ahead of all when it is called just that, to 100, behind all
 * when its name begins otherwise.
 */
export const calculateSimilarity = (query: string, placeName: string) => {
  const wanted = query.split(',')[0]!.trim().toLowerCase();
  const name = placeName.split(',')[0]!.trim().toLowerCase();
  let shared = 0;
  while (shared < wanted.length && wanted[shared] === name[shared]) shared += 1;
  return Math.round(100 * (1 - shared / Math.max(wanted.length, name.length, 1)));
};

const placeToItem = ({ place_name: name, center }: GeocodedPlace): WaterSearchItem => ({
  id: `mapbox-${name}`,
  name,
  type: 'mapboxLocation',
  centerPoint: { coordinates: center },
  waterId: null,
  state: null,
  length: null,
  distance: null,
});

/** A typed pair of coordinates, then the hits with the best town among them, then the other towns. */
export const mergeResults = (query: string, hits: WaterSearchItem[], places: GeocodedPlace[]) => {
  const suggestion = suggestCoordinates(query);
  const towns = places.map(placeToItem);
  const rank = places[0]
    ? Math.floor((hits.length * calculateSimilarity(query, places[0].place_name)) / 100)
    : 0;
  return [
    ...(suggestion ? [suggestion] : []),
    ...hits.slice(0, rank),
    ...towns.slice(0, 1),
    ...hits.slice(rank),
    ...towns.slice(1),
  ];
};
