import {
  cToF,
  cfsToCms,
  cmToIn,
  cmsToCfs,
  convertInchesToFeet,
  convertOuncesToPounds,
  fToC,
  ftToM,
  gToOz,
  inHgToMbar,
  inToCm,
  inToMm,
  kgToLb,
  kgToOz,
  kmToMi,
  kmhToMph,
  lbToKg,
  mToFt,
  mbarToInHg,
  miToKm,
  mmToIn,
  mphToKmh,
  ozToG,
  ozToKg,
} from './conversions';
import {
  formatDistance,
  formatElevation,
  formatFlow,
  formatPressure,
  formatTemperature,
  formatTemperatureFromCelsius,
  formatWeight,
  formatWeightFromLb,
  formatWindSpeed,
  trimTrailingZeros,
} from './measures';

test.each([
  [formatTemperature, 31.95, '31.9 °F', '0.0 °C'],
  [formatTemperature, 55, '55.0 °F', '12.8 °C'],
  [formatTemperatureFromCelsius, 10, '50.0 °F', '10.0 °C'],
  [formatDistance, 1, '1.0 miles', '1.6 km'],
  [formatWindSpeed, 12.5, '13 mph', '20 km/h'],
  [formatElevation, 5.5, '6 ft', '2 m'],
  [formatFlow, 900, '900.0 CFS', '25.5 m³/s'],
  [formatPressure, 29.92, '30 inHg', '1013 mbar'],
  [formatWeightFromLb, 2, '2.0 lb', '0.91 kg'],
  [formatWeight, 20, '1 lb 4 oz', '567 g'],
  [formatWeight, 40, '2 lb 8 oz', '1.13 kg'],
  [formatWeight, 8, '8 oz', '227 g'],
  [formatWeight, 15.6, '1 lb 0 oz', '442 g'],
  [formatWeight, 31.6, '2 lb 0 oz', '896 g'],
])('%o writes %d as %s or %s', (format, value, imperial, metric) => {
  expect(format(value, 'imperial').formatted).toBe(imperial);
  expect(format(value, 'metric').formatted).toBe(metric);
});

test('decimals can be chosen, and none is a choice', () => {
  expect(formatDistance(1, 'metric', { digits: 2 })).toEqual({
    value: '1.61',
    unit: 'km',
    formatted: '1.61 km',
    raw: 1.609344,
  });
  expect(formatDistance(1, 'metric', { digits: 0 }).value).toBe('2');
});

test.each([null, undefined, Number.NaN, Infinity, '12' as never])(
  '%o is no value, but has a unit',
  (value) => {
    expect(formatFlow(value, 'metric')).toEqual({ value: '', unit: 'm³/s', formatted: '', raw: null });
    expect(formatWeight(value, 'imperial').unit).toBe('lb');
  },
);

test.each([
  ['2.50', '2.5'],
  ['3.00', '3'],
  ['100', '100'],
  ['10.0', '10'],
])('trims %s to %s', (value, trimmed) => expect(trimTrailingZeros(value)).toBe(trimmed));

test('every conversion has its way back', () => {
  for (const [there, back] of [
    [fToC, cToF],
    [miToKm, kmToMi],
    [inToCm, cmToIn],
    [ftToM, mToFt],
    [lbToKg, kgToLb],
    [ozToG, gToOz],
    [ozToKg, kgToOz],
    [mphToKmh, kmhToMph],
    [cfsToCms, cmsToCfs],
    [inHgToMbar, mbarToInHg],
    [inToMm, mmToIn],
  ] as const)
    expect(back(there(70.25))).toBeCloseTo(70.25, 10);
});

test('splits pounds and feet', () => {
  expect(convertOuncesToPounds(20.5)).toEqual({ lb: 1, oz: 4.5 });
  expect(convertOuncesToPounds(20.555, 1)).toEqual({ lb: 1, oz: 4.6 });
  expect(convertOuncesToPounds(31.999)).toEqual({ lb: 2, oz: 0 });
  expect(convertInchesToFeet(30.26)).toEqual({ ft: 2, in: 6.3 });
});
