import { fireEvent, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import type { Feature } from 'geojson';
import { Text } from 'react-native';

import { DrawerOrchestrator } from '@/map/drawers/resolution/DrawerOrchestrator';
import { useMapStore } from '@/map/state/MapContext';
import { MapLayersProvider } from '@/map/state/MapLayersProvider';
import { MapProvider } from '@/map/state/MapProvider';

const ramp = { uuid: '233d1ed5-ac9e-4ef8-a7dc-589f7adf4ea0', position: [-111.11106, 44.66902] };
const middle = [-111.5, 44.9];
/** As a link and a tile have it. */
const routes = { link: [middle, middle], tile: [middle, [-111.6, 45]] };

test.each([
  ['link', true, ramp.position],
  ['tile', true, ramp.position],
  ['tile', false, middle],
  ['link', false, undefined],
] as const)(
  'the directions to a route from a %s, with a signal: %s, lead to %j',
  async (from, isOnline, end) => {
    const backend = connectBackend();
    const previewDirections = vi.fn<(to: object) => void>();
    const services = { snapToIndex: () => undefined, previewDirections };
    const Map = () => {
      const map = useMapStore();
      const properties = { uuid: 'route', name: 'Upper run', start_point_uuid: ramp.uuid };
      const route: Feature = {
        type: 'Feature',
        properties,
        geometry: { type: 'LineString', coordinates: routes[from] },
      };
      return (
        <>
          <Text onPress={() => map.getState().setActiveDrawer({ type: 'waterbody-route', route })}>Open</Text>
          <DrawerOrchestrator services={services as never} />
        </>
      );
    };
    await renderScreens({ Map }, { providers: [MapLayersProvider, MapProvider] });
    backend.setOnline(isOnline);
    fireEvent.click(screen.getByText('Open'));
    await screen.findByText('Upper run');
    for (const button of end ? await screen.findAllByText('Directions') : screen.queryAllByText('Directions'))
      fireEvent.click(button);
    expect(previewDirections.mock.calls.map(([to]) => to)).toEqual(
      end ? [{ long: end[0], lat: end[1] }] : [],
    );
  },
);
