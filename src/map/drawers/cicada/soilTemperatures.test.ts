import { point } from '@turf/helpers';

import { getSoilTempData, plotDays, stageOf, TODAY } from './soilTemperatures';

test.each([
  [17.4, 'Pre-Emergence'],
  [17.5, 'Peak Emergence'],
  ['18.1', 'Post-Emergence'],
  ['', 'Pre-Emergence'],
])('%j °C today is %s', (celsius, label) => {
  const days = getSoilTempData(point([0, 0], { soil_temp_54_day_0: celsius, soil_temp_18_day_0: 30 }), 21);
  expect(stageOf(days[TODAY]!.value).label).toBe(label);
});

test('the chart leaves out days without a value, and still knows which day a point is', () => {
  const days = getSoilTempData(point([0, 0], { 'soil_temp_18_day_-6': 15, soil_temp_18_day_7: 20 }), 7);
  const { points, ticks, redAt } = plotDays(days, 190);
  expect(points.map(({ index, x }) => [index, Math.round(x)])).toEqual([
    [0, 30],
    [13, 130],
  ]);
  expect({ ticks, redAt }).toEqual({ ticks: [55, 60, 65, 70], redAt: 47 });
});
