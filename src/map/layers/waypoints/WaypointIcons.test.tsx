import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { UPDATE_HONEY_HOLE } from '@libs/data-access/operations/waypoints';
import { backgroundLocation } from '@libs/platform/location/backgroundLocation';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { type ReactNode, useLayoutEffect } from 'react';
import { Text } from 'react-native';

import { useMapStore } from '@/map/state/MapContext';
import { MapLayersProvider } from '@/map/state/MapLayersProvider';
import { MapProvider } from '@/map/state/MapProvider';
import { MapScreenContext } from '@/map/state/MapScreenContext';

import { WaypointIcons } from './WaypointIcons';

const MarkerView = vi.hoisted(() => vi.fn(({ children }: { children: ReactNode }) => children));
vi.mock('@libs/map-view', async (original) => ({ ...(await original<object>()), MarkerView }));

const mapScreen = { presses: { onMyPlacePress: vi.fn() } } as never;
let map: ReturnType<typeof useMapStore>;
const Map = () => {
  const store = useMapStore();
  useLayoutEffect(() => {
    map = store;
    map.getState().setMarkerArea([-180, -90, 360, 180]);
  }, [store]);
  return (
    <MapScreenContext value={mapScreen}>
      <WaypointIcons />
    </MapScreenContext>
  );
};

test('what another phone has imported comes to the open map with its user, also with an altitude', async () => {
  const backend = connectBackend();
  await renderScreens({ Map }, { providers: [MapLayersProvider, MapProvider] });
  await screen.findByRole('button', { name: 'Gravel bar camp' });
  await ask(
    `mutation ($geometry: String!) { createZozedUzor(uuid: "lookout", title: "Lookout", geometry: $geometry) { uuid } }`,
    { geometry: '{"type":"Point","coordinates":[-111,45,2100]}' },
  );
  act(() => backend.setOnline(false));
  act(() => backend.setOnline(true));
  expect(await screen.findByRole('button', { name: 'Lookout' })).toBeTruthy();
});

test('an alert is where the map shows its waypoint, also after the server has refused that it was moved', async () => {
  const backend = connectBackend();
  const placeAt = (latitude: number) => `{"type":"Point","coordinates":[-111,${latitude}]}`;
  const create =
    'mutation ($geometry: String!) { createZozedUzor(uuid: "bend", geometry: $geometry) { uuid } }';
  const { uuid } = await ask<{ uuid: string }>(create, { geometry: placeAt(45) });
  const isAlertAt = (latitude: number) =>
    waitFor(async () => expect(await backgroundLocation.getGeofences()).toMatchObject([{ latitude }]));

  const Screen = () => {
    const edit = useTrackedWrite(UPDATE_HONEY_HOLE);
    return (
      <>
        <Text onPress={() => edit({ uuid, geometry: placeAt(46) })}>Move it</Text>
        <Map />
      </>
    );
  };
  await renderScreens({ Screen }, { providers: [MapLayersProvider, MapProvider] });
  const circle = { longitude: 1, latitude: 1, radius: 200, notifyOnEntry: true, notifyOnExit: true };
  await backgroundLocation.addGeofences([{ ...circle, identifier: uuid, extras: { poiId: uuid } }]);
  await screen.findByRole('button', { name: 'Gravel bar camp' });
  act(() => backend.setOnline(false));
  fireEvent.click(screen.getByText('Move it'));
  await isAlertAt(46);
  backend.refuse('UpdateWaypoint');
  act(() => backend.setOnline(true));
  await isAlertAt(45);
});

test('a map that moves on draws no waypoint anew that it shows already', async () => {
  connectBackend();
  await renderScreens({ Map }, { providers: [MapLayersProvider, MapProvider] });
  await screen.findByRole('button', { name: 'Gravel bar camp' });
  MarkerView.mockClear();
  act(() => map.getState().setMarkerArea([-170, -90, 360, 180]));
  expect(screen.getByRole('button', { name: 'Gravel bar camp' })).toBeTruthy();
  expect(MarkerView).not.toHaveBeenCalled();
  act(() => map.getState().setMarkerArea([0, 0, 1, 1]));
  expect(screen.queryByRole('button', { name: 'Gravel bar camp' })).toBeNull();
});
