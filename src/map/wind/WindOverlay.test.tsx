import type { ApolloClient } from '@apollo/client';
import { simulation } from '@libs/platform/simulator';
import { act, render, screen } from '@testing-library/react';

import { createMapLayersStore } from '@/map/state/createMapLayersStore';
import { createMapStore } from '@/map/state/createMapStore';
import { MapContext } from '@/map/state/MapContext';
import { MapLayersContext } from '@/map/state/MapLayersContext';

import { WindOverlay } from './WindOverlay';

vi.mock('./useWindData', () => ({ useWindData: () => ({ windData: {}, error: null }) }));

test('no wind moves in a hidden app, which a recording may keep awake for hours', () => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  render(
    <MapLayersContext value={createMapLayersStore()}>
      <MapContext value={map}>
        <WindOverlay showsValue={false} />
      </MapContext>
    </MapLayersContext>,
  );
  screen.getByTestId('MAP.WIND');
  act(() => simulation.setState({ appState: 'background' }));
  expect(screen.queryByTestId('MAP.WIND')).toBeNull();
  act(() => simulation.setState({ appState: 'active' }));
  screen.getByTestId('MAP.WIND');
});
