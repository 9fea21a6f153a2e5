import {
  getConditionFromIcon,
  getIconFromPhrase,
  parseWeatherData,
  phraseToIconMap,
  weatherOptionsWith,
} from './weather';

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
  ['Partly Cloudy', 'wi wi-day-cloudy'],
  ['light snow', 'wi wi-day-snow'],
  ['Overcast', 'wi wi-cloudy'],
  ['Drizzle', 'wi wi-day-rain'],
  ['clear', 'wi wi-day-sunny'],
])('%o looks like %s', (phrase, icon) => expect(getIconFromPhrase(phrase)).toBe(icon));

test('a form names what it holds, also what only a look-up finds', () => {
  const labels = (icon?: string) => weatherOptionsWith(icon).map(({ label }) => label);
  expect(labels('wi wi-day-showers')).toEqual([...labels('wi wi-day-rain'), 'Showers']);
  for (const icon of Object.values(phraseToIconMap)) expect(getConditionFromIcon(icon)).toBeTruthy();
});
