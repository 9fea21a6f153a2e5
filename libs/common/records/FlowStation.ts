import { toPointFeature } from './toPointFeature';

/** A gauge as screens hand it to the map; the server's flow sites fit, too. */
export interface FlowStation {
  id: number | string;
  name: string;
  siteId: string;
  noaaId?: string | null;
  /** A GeoJSON point as text. */
  geometry?: string | null;
  flow?: unknown;
  temperature?: unknown;
}

const toGeoJSON = ({ geometry, id, name, siteId, noaaId, flow, temperature }: FlowStation) =>
  toPointFeature(
    geometry,
    { id, name, siteId, noaaId, flow, temperature },
    {
      unreadable: '[FlowStation.toGeoJSON] Failed to parse geometry:',
      invalid: '[FlowStation.toGeoJSON] Invalid geometry:',
    },
  );

export const FlowStation = { toGeoJSON };
