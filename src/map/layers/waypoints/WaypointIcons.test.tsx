import { act, screen } from '@testing-library/react';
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
