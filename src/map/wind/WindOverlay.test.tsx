import type { ApolloClient } from '@apollo/client';
import { simulation } from '@libs/platform/simulator';
import { act, render, screen } from '@testing-library/react';
import { format } from 'date-fns/format';
import type { ReactNode } from 'react';

import { createMapLayersStore } from '@/map/state/createMapLayersStore';
import { createMapStore } from '@/map/state/createMapStore';
import { MapContext } from '@/map/state/MapContext';
import { MapLayersContext } from '@/map/state/MapLayersContext';
import { WeatherControls } from '@/map/weather/WeatherControls';

import { WindOverlay } from './WindOverlay';

vi.mock('./useWindData', () => ({ useWindData: () => ({ windData: {}, error: null }) }));

const draw = (content: ReactNode) => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  render(
    <MapLayersContext value={createMapLayersStore()}>
      <MapContext value={map}>{content}</MapContext>
    </MapLayersContext>,
  );
  return map;
};

test('no wind moves in a hidden app, which a recording may keep awake for hours', () => {
  draw(<WindOverlay showsValue={false} />);
  screen.getByTestId('MAP.WIND');
  act(() => simulation.setState({ appState: 'background' }));
  expect(screen.queryByTestId('MAP.WIND')).toBeNull();
  act(() => simulation.setState({ appState: 'active' }));
  screen.getByTestId('MAP.WIND');
});

test('the slider names the hour that the wind on the map is about, however old its forecast', () => {
  const map = draw(<WeatherControls />);
  act(() =>
    map.setState({
      currentWeatherVisibility: { name: 'windParticles', label: 'Wind' },
      windForecastHours: ['00', '06'],
      windForecastHour: '06',
      windModelRun: { date: '2025-03-01', cycle: '12Z' },
    }),
  );
  expect(screen.getByRole('slider').getAttribute('aria-valuetext')).toBe(
    format('2025-03-01T18:00:00Z', 'EEE h a'),
  );
});
