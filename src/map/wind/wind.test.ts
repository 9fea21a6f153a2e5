import { describe, expect, test } from 'vitest';

import {
  formatWindFlowCrosshairLabel,
  getWindFlowLayerTimestamp,
  sampleWindVector,
  type WindData,
} from './windData';
import { createWindParticles } from './windParticles';

/** Ten degrees wide and high, with a wind of [u, v] metres per second at each corner. */
const grid = (...corners: [number, number][]): WindData => ({
  width: 2,
  height: 2,
  uMin: -100,
  uMax: 155,
  vMin: -100,
  vMax: 155,
  data: Uint8Array.from(corners.flatMap(([u, v]) => [u + 100, v + 100, 0, 255])),
  bounds: { west: 0, east: 10, south: 0, north: 10 },
});
const even = (u: number, v: number) => grid([u, v], [u, v], [u, v], [u, v]);

describe('sampling', () => {
  test('blends the four points around a place, from the north-west', () => {
    const wind = grid([0, 8], [20, 8], [0, 0], [20, 0]);
    expect(sampleWindVector(wind, 2.5, 7.5)).toEqual({ u: expect.closeTo(5), v: expect.closeTo(6) });
  });

  test.each([
    ['on the east edge', even(5, 5), 10, 5],
    ['on the south edge', even(5, 5), 5, 0],
    ['at no position', even(5, 5), Number.NaN, 5],
    ['in a calm', even(0, 0), 5, 5],
    ['above 40 m/s', even(41, 0), 5, 5],
    ['beyond the bytes of a picture that is too small', grid([5, 5], [5, 5]), 5, 5],
  ])('finds nothing %s', (_, wind, longitude, latitude) => {
    expect(sampleWindVector(wind, longitude, latitude)).toBeNull();
  });

  test('names where the wind blows to', () => {
    const format = (mph: number) => ({ formatted: `${Math.round(mph)} mph` });
    expect(formatWindFlowCrosshairLabel(3.8, 3.8, format)).toBe('12 mph NE');
    expect(formatWindFlowCrosshairLabel(-5, 0, format)).toBe('11 mph W');
  });
});

test('an hour of the forecast counts from its run, and has no time without a date', () => {
  expect(getWindFlowLayerTimestamp({ date: '2025-03-01', cycle: '12Z' }, '06')).toBe(
    '2025-03-01T18:00:00.000Z',
  );
  expect(getWindFlowLayerTimestamp({ date: 'soon', cycle: '12Z' }, '06')).toBeNull();
});

test.each([
  { u: 10, zoomLevel: 6, heading: 0, dx: 0.378, dy: 0, points: 1 },
  { u: 10, zoomLevel: 6, heading: 90, dx: 0, dy: -0.378, points: 1 },
  { u: 35, zoomLevel: 13, heading: 0, dx: 2.1, dy: 0, points: 3 },
])('a wind to the east moves a particle: %o', ({ u, zoomLevel, heading, dx, dy, points }) => {
  const { particles, update } = createWindParticles(even(u, 0), { width: 100, height: 100, zoomLevel });
  const particle = Object.assign(particles[0]!, { x: 50, y: 50, age: 0 });
  update({ ne: [9, 9], sw: [1, 1] }, heading);
  expect(particle).toMatchObject({ x: expect.closeTo(50 + dx), y: expect.closeTo(50 + dy) });
  expect(particle.trail).toHaveLength(points);
});
