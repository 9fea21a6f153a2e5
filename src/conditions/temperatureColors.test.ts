import { getColorForValue, temperatureGradient } from './temperatureColors';

test('temperatures have colours, mixed between the stops', () => {
  expect([65, 15, -25, 0, -40, 130, Number.NaN].map((value) => getColorForValue(value))).toEqual([
    '#e1c009',
    '#1cc6cc',
    '#8045bc',
    '#3082b4',
    '#963FC5',
    '#9C1405',
    '#9C1405',
  ]);
  const stops = temperatureGradient(50, 70, 20);
  expect([stops.length, stops[1], stops.at(-1)]).toEqual([
    20,
    { offset: '5.26%', color: '#67b01d' },
    { offset: '100.00%', color: '#fabc06' },
  ]);
  expect(temperatureGradient(130, 150)).toEqual([{ offset: '0%', color: '#9C1405' }]);
});
