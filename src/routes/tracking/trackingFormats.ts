import { miToKm, mphToKmh } from '@libs/common/format/conversions';
import type { UnitSystem } from '@libs/common/format/measures';

export const formatElapsedTime = (milliseconds: number) => {
  const seconds = Math.floor(milliseconds / 1000);
  const hours = Math.floor(seconds / 3600);
  return [...(hours > 0 ? [hours] : []), Math.floor((seconds % 3600) / 60), seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
};

/** A position that wanders about a boat at rest is no distance yet. */
const tenths = (value: number, unit: string) => `${(value < 0.1 ? 0 : value).toFixed(1)} ${unit}`;

export const formatDistance = (miles: number, system: UnitSystem = 'imperial') =>
  system === 'metric' ? tenths(miToKm(miles), 'km') : tenths(miles, 'mi');

export const formatSpeed = (mph: number, system: UnitSystem = 'imperial') =>
  system === 'metric' ? tenths(mphToKmh(mph), 'km/h') : tenths(mph, 'mph');
