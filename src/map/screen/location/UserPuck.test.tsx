import type { ApolloClient } from '@apollo/client';
import { askForAlwaysLocation } from '@libs/common/location/backgroundLocationService';
import type { Location } from '@libs/map-view';
import { simulation } from '@libs/platform/simulator';
import { act, render, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { type PropsWithChildren, useEffect } from 'react';
import { Text } from 'react-native';

import { useLastKnownCoordinates } from '@/account/model/useLastKnownCoordinates';
import { getLastKnownCameraCoords } from '@/map/screen/camera/lastKnownLocation';
import { useFirstLook } from '@/map/screen/camera/useFirstLook';
import { createMapStore } from '@/map/state/createMapStore';
import { MapContext } from '@/map/state/MapContext';
import { MapScreenContext } from '@/map/state/MapScreenContext';

import { useLocationPermission } from './useLocationPermission';
import { UserPuck } from './UserPuck';

const sdk = vi.hoisted(() => ({ lastKnown: { coords: { longitude: -111, latitude: 45 }, timestamp: 1 } }));
vi.mock('@libs/map-view', () => ({
  // Phones tell whoever begins to listen the last position that they know, however old.
  UserLocation: ({ onUpdate }: { onUpdate: (location: Location) => void }) => {
    useEffect(() => onUpdate(sdk.lastKnown), [onUpdate]);
    return null;
  },
}));

const createMap = (state: object) => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  map.setState({ hasLocationPermission: true, ...state });
  const OnMap = ({ children }: PropsWithChildren) => (
    <MapContext value={map}>
      <MapScreenContext value={{ presses: {} } as never}>{children}</MapScreenContext>
    </MapContext>
  );
  return { map, OnMap };
};
const comeBack = () => {
  act(() => simulation.setState({ appState: 'background' }));
  act(() => simulation.setState({ appState: 'active' }));
};

test('back in view, the live line waits for a new position', () => {
  const { map, OnMap } = createMap({ isTrackingActive: true });
  const live = () => map.getState().liveCoords;
  render(<UserPuck ref={null} />, { wrapper: OnMap });
  expect(live()).toEqual([-111, 45]);
  comeBack();
  expect(live()).toBeNull();
  sdk.lastKnown = { coords: { longitude: -111, latitude: 45.1 }, timestamp: 2 };
  comeBack();
  expect(live()).toEqual([-111, 45.1]);
});

test('who has driven to the river is there for all distances until they no longer share it, and the map isn’t moved', async () => {
  connectBackend();
  simulation.setState({ permissions: { location: 'granted' } });
  const { map, OnMap } = createMap({});
  const setCamera = vi.fn();
  map.getState().cameraRef.current = { setCamera } as never;
  map.getState().movedByUserRef.current = true;
  const Screen = () => {
    useFirstLook(false);
    useLocationPermission();
    return <Text>{`Here: ${useLastKnownCoordinates()}`}</Text>;
  };
  const Puck = () => <UserPuck ref={null} />;
  await renderScreens(
    { Screen },
    {
      providers: [
        OnMap,
        ({ children }) => (
          <>
            {children}
            <Puck />
          </>
        ),
      ],
    },
  );
  await screen.findByText('Here: -111,45.1');

  map.getState().movedByUserRef.current = false;
  sdk.lastKnown = { coords: { longitude: -111, latitude: 45.1005 }, timestamp: 3 };
  comeBack();
  expect(map.getState().userLocationCoords).toEqual([-111, 45.1]);
  sdk.lastKnown = { coords: { longitude: -111, latitude: 45.6 }, timestamp: 4 };
  comeBack();
  // The phone doesn't know yet.
  sdk.lastKnown = { coords: { longitude: 0, latitude: 0 }, timestamp: 5 };
  comeBack();
  await screen.findByText('Here: -111,45.6');
  expect(map.getState().userLocationCoords).toEqual([-111, 45.6]);
  expect(getLastKnownCameraCoords()).toEqual([-111, 45.6]);
  expect(setCamera).not.toHaveBeenCalled();

  simulation.setState({ permissions: { location: 'blocked' } });
  comeBack();
  await screen.findByText('Here: undefined');
  expect(map.getState().userLocationCoords).toBeNull();

  // Allowed again at "Start Route", with the app in front.
  simulation.setState({ permissions: { location: 'granted', locationAlways: 'granted' } });
  await askForAlwaysLocation();
  await vi.waitUntil(() => map.getState().hasLocationPermission);
});
