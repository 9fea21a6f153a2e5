import { clamp } from '@libs/common/format/numbers';
import { linearScale } from '@libs/ui/charts';
import { addDays } from 'date-fns/addDays';
import type { Feature } from 'geojson';

import { textOf } from '@/map/drawers/features/readFeature';

/** In °F: from here on cicadas come out of the ground. */
export const EMERGENCE = 64;
/** The list of days begins this many days ago, so this is also today's place in it. */
export const TODAY = 6;
const DAYS = 14;

export interface SoilDay {
  date: Date;
  /** In °F, if it is known. */
  value?: number;
}

/** The tiles name the depths of 7 and 21 inches by their centimetres, and hold °C. */
export const getSoilTempData = (feature: Feature | undefined, depth: number): SoilDay[] => {
  if (!feature?.properties) return [];
  const prefix = depth === 7 ? 'soil_temp_18' : 'soil_temp_54';
  return Array.from({ length: DAYS }, (_, index) => {
    const celsius = Number.parseFloat(textOf(feature, `${prefix}_day_${index - TODAY}`));
    return {
      date: addDays(new Date(), index - TODAY),
      value: Number.isFinite(celsius) ? (celsius * 9) / 5 + 32 : undefined,
    };
  });
};

export const stageOf = (fahrenheit = Number.NEGATIVE_INFINITY) => {
  const degrees = Math.round(fahrenheit);
  if (degrees < EMERGENCE) return { label: 'Pre-Emergence', color: '#6366F1' };
  return degrees === EMERGENCE
    ? { label: 'Peak Emergence', color: '#EF4444' }
    : { label: 'Post-Emergence', color: '#C78A2B' };
};

export const PLOT = { left: 10, right: 40, top: 5, bottom: 98 };
/** Left free at both ends, in steps from one day to the next. */
const MARGIN = 0.2;

/** Where the chart puts the days that have a value, evenly spaced. Each keeps its place in the whole list. */
export const plotDays = (days: SoilDay[], width: number) => {
  const known = days.flatMap(({ date, value }, index) =>
    value === undefined ? [] : [{ date, value, index }],
  );
  const values = known.length > 0 ? known.map(({ value }) => value) : [EMERGENCE];
  const low = Math.floor(Math.min(...values) - 5);
  const high = Math.ceil(Math.max(...values) + 5);
  const x = linearScale([-MARGIN, known.length - 1 + MARGIN], [PLOT.left, width - PLOT.right]);
  const y = linearScale([low, high], [PLOT.bottom, PLOT.top]);
  return {
    points: known.map((day, place) => ({ ...day, x: x(place), y: y(day.value) })),
    y,
    ticks: y.ticks(5),
    /** How far down the curve's colours reach their red, in percent. */
    redAt: clamp(Math.round(((high - EMERGENCE) / (high - low)) * 100), 0, 100),
  };
};
