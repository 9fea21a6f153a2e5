import { toText } from '@libs/common/format/texts';
import type { Feature, LineString } from 'geojson';

/** A user's route or track as the map selects it, with all that its tile says. */
export interface Route {
  geom: LineString;
  id: number;
  uuid?: string;
  title?: string;
  notes?: string;
  isVisible?: boolean;
  distance?: number;
  speed?: number;
  elevationGain?: number;
  elevationLoss?: number;
  startTime?: string;
  endTime?: string;
  createdOn?: string;
  updatedOn?: string;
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
