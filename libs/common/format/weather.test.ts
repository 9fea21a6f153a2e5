import { getConditionFromIcon, getIconFromPhrase, parseWeatherData } from './weather';

test.each([
  ['54 wi wi-day-rain', '54', 'wi wi-day-rain'],
  ['wi wi-day-fog', null, 'wi wi-day-fog'],
  ['54°F{{wi wi-day-sunny}}', '54', 'wi wi-day-sunny'],
  ['61° - Light rain', '61', 'wi wi-day-rain'],
  ['61° - Drizzle', '61', null],
  ['', null, null],
])('reads the old weather text %o', (text, temperature, icon) =>
  expect(parseWeatherData(text)).toEqual({ temperature, icon }),
);

test.each([
  ['partly cloudy with light rain', 'wi wi-day-cloudy'],
  ['Partly cloudy with light rain', 'wi wi-cloudy'],
  ['light snow', 'wi wi-day-snow'],
  ['clear', 'wi wi-day-sunny'],
])('%o looks like %s', (phrase, icon) => expect(getIconFromPhrase(phrase)).toBe(icon));

test('some pictures have no name', () => {
  expect(getConditionFromIcon('wi wi-day-sleet')).toBe('Light sleet');
  expect(getConditionFromIcon('wi wi-day-showers')).toBeUndefined();
});
