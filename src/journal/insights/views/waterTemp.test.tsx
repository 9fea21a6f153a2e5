/*
 * Renders the water temperature card inside the unit provider and checks that the stored unit
 * system decides the degrees it names.
 */
import { UnitSystemProvider } from '@libs/common/units';
import { UNIT_SYSTEM_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { render } from '@testing-library/react';

import type { Catch } from '@/journal/model/catches';

import { InsightSectionCatchesByWaterTemp } from './waterTemp';

// 12.5 °C is 54.5 °F and lands in the bucket of 55, which is 12.8 °C and so reads 13° in metric.
test.each([
  ['metric', '13°'],
  ['imperial', '55°'],
])('in %s units, catches at 12.5 °C are most productive at %s', (system, best) => {
  Storage.setItem(UNIT_SYSTEM_KEY, system);
  const images = [{ waterTemperature: 12.5, waterTemperatureUnit: '°C' } as Catch];
  render(<InsightSectionCatchesByWaterTemp images={images} onPress={vi.fn()} />, {
    wrapper: UnitSystemProvider,
  });
  expect(document.body.textContent).toContain(`water temperatures are ${best}`);
});
