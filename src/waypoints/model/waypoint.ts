import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { toPointFeature } from '@libs/common/records/toPointFeature';
import { readImages, type RecordImage } from '@libs/common/records/userContent';
import type { WaypointsQuery } from '@libs/data-access/generated/graphql';

/** A place that the user saved, or a hazard, as the server has it. */
export type Waypoint = WaypointsQuery['zozedUzors'][number];

export const formatCoordinatesForDisplay = (geometry: string | null | undefined) => {
  const place = safeParseCoordinates(geometry);
  return place ? `${place[1].toFixed(5)}, ${place[0].toFixed(5)}` : 'Invalid coordinates';
};

export const waypointToGeoJSON = ({
  uuid,
  geometry,
  title,
  notes,
  photo,
  type,
  color,
  createdOn,
}: Waypoint) =>
  toPointFeature(
    geometry,
    { id: uuid, name: title, title, notes, description: notes, photo, type, color, createdOn },
    {
      unreadable: '[waypointToGeoJSON] Failed to parse geometry for waypoint:',
      invalid: '[waypointToGeoJSON] Invalid geometry for waypoint:',
    },
  );

export interface WaypointPhoto extends RecordImage {
  /** The single picture of older apps. */
  isLegacyPhoto?: boolean;
}

export const photosOf = ({ photo, images }: Partial<Waypoint>): WaypointPhoto[] => [
  ...(photo ? [{ uri: photo, caption: '', isLegacyPhoto: true }] : []),
  ...readImages(images),
];
