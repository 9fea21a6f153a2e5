import { screen } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { type ReactNode, useLayoutEffect } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { MapLayersProvider } from '@/map/state/MapLayersProvider';
import { MapProvider } from '@/map/state/MapProvider';
import { MapScreenContext } from '@/map/state/MapScreenContext';

import { WaypointIcons } from './WaypointIcons';

vi.mock('@libs/map-view', async (original) => ({
  ...(await original<object>()),
  MarkerView: ({ children }: { children: ReactNode }) => children,
}));

const mapScreen = { presses: { onMyPlacePress: vi.fn() } } as never;
const Map = () => {
  const map = useMapStore();
  useLayoutEffect(() => map.getState().setMarkerArea([-180, -90, 360, 180]), [map]);
  return (
    <MapScreenContext value={mapScreen}>
      <WaypointIcons />
    </MapScreenContext>
  );
};

test('a waypoint from a file is on the map also with its altitude', async () => {
  connectBackend();
  await ask(
    `mutation ($geometry: String!) { createZozedUzor(uuid: "lookout", title: "Lookout", geometry: $geometry) { uuid } }`,
    { geometry: '{"type":"Point","coordinates":[-111,45,2100]}' },
  );
  await renderScreens({ Map }, { providers: [MapLayersProvider, MapProvider] });
  expect(await screen.findByRole('button', { name: 'Lookout' })).toBeTruthy();
});
