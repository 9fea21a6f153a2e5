import { toText } from '@libs/common/format/texts';
import type { Feature, LineString } from 'geojson';

/** A user's route or track as the map selects it, with all that its tile says. */
export interface Route {
  geom: LineString;
  /** Only tiles have it. */
  id?: number;
  uuid?: string;
  title?: string | null;
  notes?: string | null;
  isVisible?: boolean | null;
  distance?: number | null;
  speed?: number | null;
  elevationGain?: number | null;
  elevationLoss?: number | null;
  startTime?: string | null;
  endTime?: string | null;
  createdOn?: string | null;
  updatedOn?: string | null;
  routeSource?: string | null;
  /** These three may come as JSON: `userContent.ts` reads them. */
  data?: unknown;
  images?: unknown;
  ugc?: unknown;
}

const fromGeoJSON = ({ geometry, properties }: Feature<LineString>): Route => ({
  ...properties,
  title: toText(properties?.title),
  notes: toText(properties?.notes),
  geom: geometry,
  id: Number(properties?.id) || (properties?.id ?? Number.NaN),
});

const toGeoJSON = (route?: Route | null) => ({
  type: 'Feature' as const,
  geometry: route?.geom,
  properties: { ...route },
});

export const Route = { fromGeoJSON, toGeoJSON };
