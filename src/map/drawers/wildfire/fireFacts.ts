import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { center } from '@turf/center';
import type { Feature } from 'geojson';

import { asText, textOf } from '@/map/drawers/features/readFeature';

export const getFireName = (fire: Feature) =>
  textOf(fire, 'name') || textOf(fire, 'fire_name') || textOf(fire, 'incident_name') || 'Wildfire';

/** Nothing for a fire whose shape can't be read. */
export const getWildfireCenter = (fire: Feature) => {
  try {
    const { coordinates } = center(fire).geometry;
    return areValidCoordinates(coordinates) ? coordinates : undefined;
  } catch {
    return undefined;
  }
};

/** Agencies write their dates as 20240715, as "2024-07-15", as milliseconds, or ready to be read. */
export const formatDate = (value: unknown) => {
  if (typeof value === 'string' && /PM|AM/.test(value)) return value;
  // A day without a time is that day wherever the user is.
  const day = (typeof value === 'number' ? /^(\d{4})(\d\d)(\d\d)$/ : /^(\d{4})-(\d\d)-(\d\d)$/).exec(
    asText(value),
  );
  if (day) return new Date(Number(day[1]), Number(day[2]) - 1, Number(day[3])).toLocaleDateString();
  const time = new Date(typeof value === 'number' ? value : asText(value));
  return Number.isNaN(time.getTime())
    ? String(time)
    : `${time.toLocaleDateString()} ${time.toLocaleTimeString()}`;
};

const statuses = new Map<unknown, string>([
  ['UC', 'Under Control'],
  ['OC', 'Out of Control'],
  ['BH', 'Burn Area Hazard'],
]);

const facts = new Map<string, [label: string, format: (value: unknown) => string]>([
  ['percent_contained', ['Containment', (value) => `${asText(value).trim() || 0}%`]],
  ['activity', ['Activity', asText]],
  ['fire_size', ['Area', (value) => `${asText(value)} Acres`]],
  ['cause', ['Cause', asText]],
  ['firstdate', ['Start Date', formatDate]],
  ['discovery_date', ['Start Date', formatDate]],
  ['lastdate', ['Last Updated', formatDate]],
  ['last_date', ['Last Updated', formatDate]],
  ['containment_status', ['Status', (value) => statuses.get(value) ?? 'Unknown']],
]);

/** A property that users have no use for gets no label. */
export const formatLabelAndValue = ([key, value]: [string, unknown]) => {
  const [label, format] = facts.get(key) ?? ['', asText];
  return [label, format(value)] as const;
};

export const formatWildfireProperties = (fire: Feature) => {
  if (!fire.properties) return null;
  const rows = Object.entries(fire.properties)
    .map(formatLabelAndValue)
    .flatMap(([label, value]) => (label ? [{ label, value }] : []));
  const place = getWildfireCenter(fire);
  return place
    ? [...rows, { label: 'Coordinates', value: `${place[1].toFixed(6)}, ${place[0].toFixed(6)}` }]
    : rows;
};
