import { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { Feature } from 'geojson';

const MILES_PER_METRE = 0.000621371;

/** A river as its tile has it, with its length in miles: "12.3", or with a unit behind it. */
export const readRiver = (feature: Feature, unit = ''): BodyOfWater => {
  const metres = feature.properties?.len;
  return {
    ...BodyOfWater.fromGeoJSON(feature),
    length: metres ? `${(Number(metres) * MILES_PER_METRE).toFixed(1)}${unit}` : '',
    waterType: 'RIVER',
  };
};
