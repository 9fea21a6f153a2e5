import { navigate, navigationRef } from '@libs/common/app/navigationRef';
import { ExperimentContext } from '@libs/data-access/experiments/ExperimentContext';
import { act, fireEvent, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { type PropsWithChildren, useEffect } from 'react';

import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { MapLayersProvider } from '@/map/state/MapLayersProvider';
import { MapProvider } from '@/map/state/MapProvider';
import { MapScreenContext } from '@/map/state/MapScreenContext';

import { MapToolsFAB } from './MapToolsFAB';
import { useToolsMenu } from './useToolsMenu';

connectBackend();
let map: MapStore;
const mapScreen = {} as never;
const edges = { top: 0, left: 0, right: 0, bottom: 0 };

const Map = () => {
  const store = useMapStore();
  useEffect(() => void (map = store), [store]);
  const [state, setState] = useToolsMenu();
  return (
    <MapScreenContext value={mapScreen}>
      <MapToolsFAB state={state} setState={setState} edges={edges} />
    </MapScreenContext>
  );
};
const Elsewhere = () => null;

const draw = (...flags: string[]) => {
  const experiment = {
    variant: (key: string) => ({ value: flags.includes(key) ? 'on' : undefined }),
  } as never;
  const experiments = { experiment, isExperimentReady: true, updateCounter: 0 };
  const Flags = ({ children }: PropsWithChildren) => (
    <ExperimentContext value={experiments}>{children}</ExperimentContext>
  );
  return renderScreens(
    { Map, ObservationStack: Elsewhere, ZuzIzodOrezedadStack: Elsewhere },
    { providers: [Flags, MapLayersProvider, MapProvider] },
  );
};
const items = () => screen.queryAllByLabelText(/^Tap to/);
const pressButton = async () => fireEvent.click(await screen.findByLabelText('Open map tools menu'));

test('without any flag it has four items', async () => {
  await draw();
  await pressButton();
  expect(items()).toHaveLength(4);
});

test.each([
  ['conservation-observation', 'Conservation', 'ObservationStack', 'ConservationFormLegacy'],
  ['divo', 'Rozedur ur ezi Zir', 'ObservationStack', 'Form'],
  ['proj-rer-azez-zuzadeza', 'Zuz Izod Orezedad', 'ZuzIzodOrezedadStack', 'Form'],
])('with "%s" its second list leads to the form of "%s"', async (flag, text, name, form) => {
  await draw(flag);
  await pressButton();
  fireEvent.click(screen.getByText('Add Conservation Data'));
  expect(items()).toHaveLength(1);
  fireEvent.click(screen.getByText(text));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params: { screen: form } });
  expect(items()).toHaveLength(0);
});

test('it neither covers what a link begins, nor opens beneath a drawer or the bar that places a hazard', async () => {
  await draw();
  await pressButton();
  act(() => map.getState().setHazardPlacementVisible(true));
  expect(items()).toHaveLength(0);
  await pressButton();
  expect(map.getState().hazardPlacementVisible).toBe(false);
  expect(items()).toHaveLength(4);
  act(() => map.getState().setActiveDrawer({ type: 'layers' }));
  expect(items()).toHaveLength(0);
  await pressButton();
  expect(map.getState().activeDrawer).toBeNull();
  expect(items()).toHaveLength(4);
});

test('a link opens it once: not again after another screen or a recording', async () => {
  await draw();
  await screen.findByLabelText('Open map tools menu');
  act(() => map.getState().setMapToolsFabOpenRequest(1));
  expect(items()).toHaveLength(4);
  act(() => navigate('ObservationStack'));
  act(() => navigationRef.goBack());
  act(() => map.getState().setIsTrackingActive(true));
  act(() => map.getState().setIsTrackingActive(false));
  expect(items()).toHaveLength(0);
});
