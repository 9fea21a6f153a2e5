import { toPointFeature } from './toPointFeature';

/** A place that the user saved. */
export interface MyPlace {
  id?: number;
  title?: string;
  notes?: string;
  photo?: string;
  type?: string;
  color?: string;
  createdOn?: number;
  /** A GeoJSON point as text. */
  geometry?: string;
}

const toGeoJSON = ({ geometry, id, title, notes, photo, type, color, createdOn }: MyPlace) =>
  toPointFeature(
    geometry,
    { id, name: title, title, notes, description: notes, photo, type, color, createdOn },
    {
      unreadable: '[MyPlace.toGeoJSON] Failed to parse geometry:',
      invalid: '[MyPlace.toGeoJSON] Invalid geometry (missing coordinates):',
    },
  );

/** No screen uses it: waypoints come from `useWaypoints`. */
export const MyPlace = { toGeoJSON };
