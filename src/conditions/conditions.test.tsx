import { windDirectionToRotationDegrees } from '@libs/common/geo/windDirections';
import { UnitSystemProvider } from '@libs/common/units/UnitSystemProvider';
import { fireEvent, render, screen } from '@testing-library/react';

import { CurrentConditions } from './CurrentConditions';
import { layOutDayChart } from './dayChart';
import { extractHourlyWeatherData, type WeatherForecastHour } from './forecastHours';
import { getPressureTrendFromForecast } from './pressureTrend';
import { formatCurrentWeather } from './useWeatherText';

const now = new Date(2026, 5, 3, 14, 30);
const hour = (at: number, values: Partial<WeatherForecastHour['values']> = {}) =>
  ({ time: new Date(2026, 5, 3, at).toISOString(), values }) as WeatherForecastHour;

beforeEach(() => void vi.useFakeTimers({ now, toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

test('now is the nearest hour, the earlier one in the middle between two', () => {
  const [one, two, three] = [hour(13), hour(14), hour(15)];
  expect(extractHourlyWeatherData([three, one, two])).toEqual([two, [three]]);
  expect(extractHourlyWeatherData([])).toEqual([]);
});

test.each([
  [[29.94, 30], 'steady'],
  [[29.97, 30.03], 'rising'],
  [[29.08, 29.17], 'rapidly-rising'],
  [[30.09, 30], 'falling'],
  [[30.2, 30], 'rapidly-falling'],
  [[30], null],
  [[30, null], null],
])('air pressures of %o are %s', (pressures, trend) => {
  const forecast = pressures.map((pressureSurfaceLevel, index) => hour(14 + index, { pressureSurfaceLevel }));
  expect(getPressureTrendFromForecast(forecast)).toBe(trend);
});

test.each([
  [0, 180],
  [270, 90],
  [-90, 90],
  [359.5, 179.5],
  [null, null],
])('wind from %s degrees turns the arrow by %s', (from, turn) =>
  expect(windDirectionToRotationDegrees(from)).toBe(turn),
);

const values = {
  temperature: 57.4,
  precipitationProbability: 40,
  precipitationType: 2,
  precipitationIntensity: 0.05,
  windSpeed: 10,
  windGust: 0.5,
  pressureSurfaceLevel: 30.1,
  humidity: 80,
  visibility: 4.99,
};

test('the weather in one line, or nothing without a temperature', () => {
  const clear = hour(14, { temperature: 71.6, weatherCode: 1100 });
  expect(formatCurrentWeather(clear)).toBe('72° and mostly clear');
  expect(formatCurrentWeather(clear, 'metric')).toBe('22° and mostly clear');
  expect(formatCurrentWeather(hour(14, { weatherCode: 1100 }))).toBeNull();
  expect(formatCurrentWeather(undefined)).toBeNull();
});

test('each measure has its number, unit and explanation', () => {
  render(
    <UnitSystemProvider>
      <CurrentConditions forecastData={[hour(6, { temperature: 41 }), hour(14, values)]} />
    </UnitSystemProvider>,
  );
  const shown = (metric: string) => {
    fireEvent.click(screen.getByText(metric));
    return document.body.textContent.replaceAll(/[\u{E000}-\u{F8FF}]/gu, ''); // without icons
  };
  expect(shown('Temp')).toContain('57°H: 57° L: 41°');
  expect(shown('Precip')).toContain('40%0.05" Snow expected per hour');
  expect(shown('Wind')).toContain('10 mphCalm winds');
  expect(shown('Pressure')).toContain('30.1 inHgBarometric pressure');
  expect(shown('Humidity')).toContain('80%Relative humidity');
  expect(shown('Visibility')).toContain('5 milesPoor Visibility');
});

test('without a forecast it says so', () => {
  render(
    <UnitSystemProvider>
      <CurrentConditions forecastData={undefined} />
    </UnitSystemProvider>,
  );
  expect(document.body.textContent).toContain('--°H: --° L: --°');
  for (const metric of ['Precip', 'Wind', 'Visibility']) {
    fireEvent.click(screen.getByText(metric));
    expect(document.body.textContent).not.toMatch(/calm|poor|expected/i);
  }
});

test('the chart spans the day, and marks the time on the line of the nearest hour', () => {
  const points = [2, 14, 15].map((at) => ({ date: new Date(2026, 5, 3, at), value: at }));
  const chart = layOutDayChart(points, { width: 242, height: 50, min: 0, max: 100 });
  expect(chart.hours.flatMap(({ label = [] }) => label)).toEqual(['12am', '6am', '12pm', '6pm']);
  expect([chart.hours[0]!.x, chart.hours[24]!.x]).toEqual([1, 241]);
  expect(chart.markAt(now)).toEqual({ x: 146, y: expect.closeTo(31.45 - 0.14 * 26.45) });
  expect(chart.markAt(new Date(2026, 5, 4, 1))).toBeUndefined();
});
