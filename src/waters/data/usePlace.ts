import { useQuery } from '@apollo/client/react';
import type { PointOfInterest } from '@libs/common/records/PointOfInterest';
import type { FetchPoiQuery } from '@libs/data-access/generated/graphql';
import { FETCH_POI } from '@libs/data-access/operations/places';
import { FETCH_CLOSEST_WATER } from '@libs/data-access/operations/waterLists';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import type { Position } from 'geojson';
import { useMemo } from 'react';

import { getPoiCoordinates, parseCoordinates } from '@/waters/model/placePosition';

/** A place as far as it is known. */
export type Place = Partial<NonNullable<FetchPoiQuery['point']>> & { urlLabel?: string };

const toPlace = ({ id, pointOfInterestType, ...tapped }: PointOfInterest): Place => ({
  ...tapped,
  id: Number.isFinite(id) ? String(id) : undefined,
  pointOfInterestType: { id: String(pointOfInterestType?.id ?? ''), name: pointOfInterestType?.name ?? '' },
});

/** The water that a place lies on: its own one, or else the nearest. */
const useWaterOf = (point: Place | undefined, position: Position | null, isSettled: boolean) => {
  const own = point?.bodyOfWater?.id ? point.bodyOfWater : undefined;
  const ownId = own ? undefined : (point?.bodyOfWaterId ?? undefined);
  const byId = useQuery(FETCH_WATER, { variables: { id: String(ownId) }, skip: !ownId });
  const closest = useQuery(FETCH_CLOSEST_WATER, {
    variables: { longitude: String(position?.[0]), latitude: String(position?.[1]) },
    skip: !!own || !!ownId || !position || !isSettled,
  });
  const water = own ?? byId.data?.bodyOfWater ?? closest.data?.closestBodyOfWater;
  const { id, name, uuid } = water ?? {};
  return useMemo(() => (id ? { id, name, uuid } : undefined), [id, name, uuid]);
};

/** All about a place. Until the server has answered, or if it doesn't, what the map knows of it. */
export const usePlace = (tapped: PointOfInterest, tappedAt?: Position) => {
  const known = useMemo(() => toPlace(tapped), [tapped]);
  const { data, loading, error, refetch } = useQuery(FETCH_POI, {
    variables: { id: known.id ?? '' },
    skip: !known.id,
    fetchPolicy: 'cache-and-network',
  });
  const details = data?.point ?? undefined;
  const position = useMemo(
    () => parseCoordinates(details?.geometry) ?? getPoiCoordinates(known, tappedAt),
    [details, known, tappedAt],
  );
  const bodyOfWater = useWaterOf(details, position, !!details || !loading);
  const place = useMemo(
    (): Place => ({ ...known, ...details, bodyOfWater }) as Place,
    [known, details, bodyOfWater],
  );
  return { place, position, hasDetails: !!details, loading, error, refetch };
};
