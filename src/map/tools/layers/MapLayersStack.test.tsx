import { act, fireEvent, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { openScreen, renderScreens } from '@testing/renderScreens';
import { useEffect } from 'react';

import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { MapProvider } from '@/map/state/MapProvider';
import { openLayers } from '@/map/state/openLayers';

import { MapLayersStack } from './MapLayersStack';

vi.mock('./layersPages', () => ({ layersPages: { Weather: () => null } }));

connectBackend();

test('a page of layers leads back to their drawer, and that to the route in the making', async () => {
  let map!: MapStore;
  const Map = () => {
    const store = useMapStore();
    useEffect(() => void (map = store), [store]);
    return null;
  };
  await renderScreens({ Map, LayersStack: MapLayersStack }, { providers: [MapProvider] });
  const drawer = () => map.getState().activeDrawer?.type;
  act(() => {
    map.getState().setMeasuring(true);
    map.getState().setActiveDrawer({ type: 'measure-route' });
    openLayers(map, 'layers');
    map.getState().closeDrawer();
    openScreen('LayersStack');
  });
  expect(drawer()).toBe('measure-route');
  fireEvent.click(await screen.findByLabelText('Go back.'));
  expect(drawer()).toBe('layers');
  act(() => map.getState().closeDrawer());
  expect(drawer()).toBe('measure-route');
});
