import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

import { createWeatherFrames } from './createWeatherFrames';
import { weatherLegend } from './weatherLegend';
import { buildRequestBody, formatWeatherValue } from './weatherValue';

describe('frames', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  const times = ['a', 'b', 'c', 'd', 'e', 'f'];
  const start = () => {
    const drawn: string[] = [];
    const prefetched: string[] = [];
    const frames = createWeatherFrames({
      draw: (list) => drawn.push(list.map(({ time }) => time).join('')),
      prefetch: async ({ time }) => void prefetched.push(time),
    });
    return { drawn, prefetched, show: (time: string) => frames.show({ field: 'rain', time }, times) };
  };

  test('a fast slider never leaves the map without one, and ends on its last time', async () => {
    const { drawn, show } = start();
    for (const time of 'abcd') {
      show(time);
      await vi.advanceTimersByTimeAsync(100);
    }
    await vi.runAllTimersAsync();
    expect(drawn).toEqual(['a', 'ab', 'b', 'bd', 'd']);
  });

  test('a clock that is set back holds up nothing', async () => {
    const { drawn, show } = start();
    show('a');
    show('b');
    vi.setSystemTime(Date.now() - 3_600_000);
    show('c');
    await vi.advanceTimersByTimeAsync(400);
    expect(drawn.at(-1)).toMatch(/c$/);
  });

  test('at rest the next three times are loaded, each once', async () => {
    const { prefetched, show } = start();
    for (const time of 'abf') {
      show(time);
      await vi.advanceTimersByTimeAsync(1000);
    }
    expect(prefetched).toEqual(['b', 'c', 'd', 'e']);
  });
});

test('a legend is in the units of its user', () => {
  const overlay = { name: 'temperature', label: '', units: '°F', low: 0, high: 100 };
  expect(weatherLegend(overlay, 'metric')).toEqual({
    title: '°C',
    values: ['-17.8', '-3.9', '10', '23.9', '37.8'],
  });
  expect(weatherLegend(overlay, 'imperial').values).toEqual(['0', '25', '50', '75', '100']);
});

test('a value is asked for the hour of the slider, or else for now', () => {
  expect(buildRequestBody(['a'], 45, -111, new Date(2025, 5, 5, 14, 37).toISOString())).toMatchObject({
    location: '45,-111',
    startTime: new Date(2025, 5, 5, 14).toISOString(),
    endTime: new Date(2025, 5, 5, 15).toISOString(),
  });
  expect(buildRequestBody(['a'], 45, -111, 'later').timesteps).toEqual(['current']);
});

test.each([
  [150.4, '150 · Unhealthy for sensitive groups'],
  [300.6, '301 · Hazardous'],
  [700, '700 · Hazardous'],
])('an air quality of %d reads %s', (value, label) => {
  expect(formatWeatherValue('epaIndex', value, undefined as never)).toBe(label);
});
