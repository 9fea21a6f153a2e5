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

const forecast = vi.hoisted(() => ({ load: (_loaded: object) => {} }));
vi.mock('./useWindData', () => ({
  useWindData: ({ onMetadataLoaded }: { onMetadataLoaded: typeof forecast.load }) => {
    forecast.load = onMetadataLoaded;
    return { windData: {}, error: null };
  },
}));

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

test('the wind is that of now, unless the user has chosen a later time, also in a newer forecast', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2025-03-01T17:40:00Z') });
  onTestFinished(() => void vi.useRealTimers());
  const map = draw(<WindOverlay showsValue={false} />);
  const hourAfter = (cycle: string) => {
    const modelRun = { date: '2025-03-01', cycle };
    act(() => forecast.load({ forecastHours: ['00', '03', '06', '09', '12'], modelRun }));
    return map.getState().windForecastHour;
  };
  expect(hourAfter('06Z')).toBe('12');
  expect(hourAfter('12Z')).toBe('06');
  act(() => map.getState().setWindForecastHour('12'));
  expect(hourAfter('18Z')).toBe('06');
  vi.setSystemTime('2025-03-02T04:00:00Z');
  expect(hourAfter('18Z')).toBe('09');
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
