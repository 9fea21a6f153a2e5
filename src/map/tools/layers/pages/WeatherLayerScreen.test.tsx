import { act, fireEvent, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';

import { MapProvider } from '@/map/state/MapProvider';

import { WeatherLayerScreen } from './WeatherLayerScreen';

// Without their pictures, which only a bundler can load.
vi.mock('@/map/state/catalogues/weatherVisibilities', () => ({
  weatherVisibilities: ['Precipitation', 'Wind Flow'].map((label) => ({ name: label, label })),
}));

connectBackend();

test('of two overlays that are switched on at once, only the later one stays on', async () => {
  await renderScreens({ WeatherLayerScreen }, { providers: [MapProvider] });
  const [rain, wind] = ['Precipitation', 'Wind Flow'].map((name) => screen.getByRole('switch', { name }));
  await act(async () => void fireEvent.click(rain!));
  await act(async () => void fireEvent.click(wind!));
  await act(() => new Promise((resolve) => setTimeout(resolve, 150)));
  expect(screen.getAllByRole('switch', { checked: true })).toEqual([wind]);
});
