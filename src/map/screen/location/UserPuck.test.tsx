import type { ApolloClient } from '@apollo/client';
import type { Location } from '@libs/map-view';
import { simulation } from '@libs/platform/simulator';
import { act, render } from '@testing-library/react';
import { useEffect } from 'react';

import { createMapStore } from '@/map/state/createMapStore';
import { MapContext } from '@/map/state/MapContext';
import { MapScreenContext } from '@/map/state/MapScreenContext';

import { UserPuck } from './UserPuck';

const sdk = vi.hoisted(() => ({ lastKnown: { coords: { longitude: -111, latitude: 45 }, timestamp: 1 } }));
vi.mock('@libs/map-view', () => ({
  // Phones tell whoever begins to listen the last position that they know, however old.
  UserLocation: ({ onUpdate }: { onUpdate: (location: Location) => void }) => {
    useEffect(() => onUpdate(sdk.lastKnown), [onUpdate]);
    return null;
  },
}));

test('back in view, the live line waits for a new position', () => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  map.setState({ hasLocationPermission: true, isTrackingActive: true });
  const live = () => map.getState().liveCoords;
  const comeBack = () => {
    act(() => simulation.setState({ appState: 'background' }));
    act(() => simulation.setState({ appState: 'active' }));
  };
  render(
    <MapContext value={map}>
      <MapScreenContext value={{ presses: {} } as never}>
        <UserPuck ref={null} />
      </MapScreenContext>
    </MapContext>,
  );
  expect(live()).toEqual([-111, 45]);
  comeBack();
  expect(live()).toBeNull();
  sdk.lastKnown = { coords: { longitude: -111, latitude: 45.1 }, timestamp: 2 };
  comeBack();
  expect(live()).toEqual([-111, 45.1]);
});
