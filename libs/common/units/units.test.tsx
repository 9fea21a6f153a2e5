/*
 * Renders `useUnits` inside the real provider and checks where the units come from, how a choice
 * takes effect and that it lasts. Only the country is mocked; the choice goes through the app's
 * storage module.
 */
import { UNIT_SYSTEM_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { getCountry } from '@libs/platform/device/device';
import { act, renderHook } from '@testing-library/react';

import { UnitSystemProvider, useUnits } from '.';

vi.mock('@libs/platform/device/device', () => ({ getCountry: vi.fn<() => string | null>() }));

const renderUnits = () => renderHook(useUnits, { wrapper: UnitSystemProvider });

// Storage outlives a single test, so a choice left there would override the country in the next
// one.
beforeEach(() => {
  Storage.removeItem(UNIT_SYSTEM_KEY);
  vi.mocked(getCountry).mockReturnValue('US');
});

// The last row stores a misspelt value, which must count as none, so the country decides.
test.each([
  ['CA', null, 'metric'],
  ['GB', null, 'imperial'],
  ['US', 'metric', 'metric'],
  ['US', 'Metric', 'imperial'],
])('in %s with %o stored, units are %s', (country, stored, system) => {
  vi.mocked(getCountry).mockReturnValue(country);
  if (stored) Storage.setItem(UNIT_SYSTEM_KEY, stored);
  expect(renderUnits().result.current.system).toBe(system);
});

test('without a country they are imperial', () => {
  vi.mocked(getCountry).mockImplementation(() => {
    throw new Error('No locale');
  });
  expect(renderUnits().result.current.system).toBe('imperial');
});

test('a choice shows at once and survives a restart', () => {
  const { result, rerender, unmount } = renderUnits();
  const before = result.current;
  rerender();
  // `toBe` compares identity: a render without a change must hand out the same record.
  expect(result.current).toBe(before);
  expect(before.formatFlow(900).formatted).toBe('900.0 CFS');

  act(() => before.setSystem('metric'));
  // 900 cubic feet per second times 0.0283168 is 25.485, which shows as 25.49 with two digits.
  expect(result.current.formatFlow(900, { digits: 2 }).formatted).toBe('25.49 m³/s');
  // Both ends are given in Fahrenheit: (32 − 32) × 5/9 is 0 and (50 − 32) × 5/9 is 10.
  expect(result.current.formatCanonicalIdealRange('temperature', 32, 50)).toEqual([0, 10]);
  unmount();
  // A fresh render has no state from the first one, so 'metric' can only come from storage here.
  expect(renderUnits().result.current.system).toBe('metric');
});
