import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { point } from '@turf/helpers';
import type { Feature } from 'geojson';
import { useEffect } from 'react';

import { DrawerOrchestrator } from '@/map/drawers/resolution/DrawerOrchestrator';
import type { ActiveDrawer } from '@/map/state/activeDrawer';
import type { MapLayersStore } from '@/map/state/createMapLayersStore';
import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';
import { MapLayersProvider } from '@/map/state/MapLayersProvider';
import { MapProvider } from '@/map/state/MapProvider';

import { featureDrawers } from './featureDrawers';

vi.mock('@libs/platform/links/inAppBrowser', () => ({ openInAppBrowser: vi.fn(async () => true) }));

const backend = connectBackend();
const services = { snapToIndex: vi.fn(), previewDirections: vi.fn() };
let map: MapStore;
let layers: MapLayersStore;
const Map = () => {
  const stores = [useMapStore(), useMapLayersStore()] as const;
  useEffect(() => void ([map, layers] = stores));
  return <DrawerOrchestrator services={services as never} />;
};

const show = (drawer: object) => act(() => map.getState().setActiveDrawer(drawer as ActiveDrawer));
const open = async (drawer: object) => {
  await renderScreens({ Map }, { providers: [MapLayersProvider, MapProvider] });
  show(drawer);
  return screen.findByTestId('drawer');
};
const at = (properties: Feature['properties']) => point([-111, 45], properties);
const press = async (label: string) => fireEvent.click(await screen.findByLabelText(label));

test('every drawer opens for a feature that says nothing, or nonsense', async () => {
  const odd = {
    name: {},
    description: [],
    Events: '[null, 3]',
    data: '{"listing":7,"packages":3}',
    firstdate: 'soon',
  };
  const sheet = await open({ type: 'species-layers' });
  for (const properties of [null, odd]) {
    const feature = { type: 'Feature', geometry: null, properties };
    for (const type of Object.keys(featureDrawers)) {
      show({
        type,
        feature,
        wildfire: feature,
        beat: feature,
        poi: feature,
        site: feature,
        selectedDepth: 7,
      });
      expect([type, sheet.textContent]).toEqual([
        type,
        expect.stringMatching(/Overview|Details|Cicada Hatch/),
      ]);
    }
  }
});

test('an easement without a position shows nobody else’s weather', async () => {
  await open({
    type: 'conservation-easement',
    feature: { geometry: { type: 'Polygon', coordinates: [[]] } },
  });
  fireEvent.click(screen.getByText('Conditions'));
  await screen.findByText(/Location data unavailable/);
  expect(backend.sent('WeatherForecasts')).toEqual([]);
});

test('events to come stand in their order, three at first', async () => {
  const events = [4, -1, 2, 1, 3].map((days) => ({
    'Event Name': `Day ${days}`,
    event_timestamp: Date.now() + days * 86_400_000,
  }));
  await open({ type: 'tu-event', feature: at({ Events: null, events: JSON.stringify(events) }) });
  const names = () => screen.getAllByText(/^Day /).map(({ textContent }) => textContent);
  expect(names()).toEqual(['Day 1', 'Day 2', 'Day 3']);
  await press('See more events');
  expect(names()).toEqual(['Day 1', 'Day 2', 'Day 3', 'Day 4']);
});

test('a listing tells about its land, and leads there and to its booking, if it has one', async () => {
  const listing = {
    objectID: 9,
    title: 'Bar Ranch',
    acreage: 12.5,
    description: '\uFF1Cp\uFF1EGood water\uFF1C/p\uFF1E',
  };
  const data = JSON.stringify({ listing, packages: [{ link: 'https://land.example/9' }] });
  const sheet = await open({ type: 'land-trust', poi: at({ data }) });
  expect(sheet.textContent).toMatch(/Bar Ranch.*12.5 acres.*Description[^<]*Good water/);

  await press('Book land trust listing');
  expect(openInAppBrowser).toHaveBeenLastCalledWith('https://land.example/9');
  await press('Get directions to land trust listing');
  expect(services.previewDirections).toHaveBeenCalledWith(
    { long: -111, lat: 45 },
    { poi_id: '9', poi_name: 'Bar Ranch', poi_type: 'LandTrust' },
  );

  show({ type: 'land-trust', poi: at({ data: JSON.stringify({ listing }) }) });
  await waitFor(() => expect(screen.queryByLabelText('Book land trust listing')).toBeNull());
  expect(screen.getByLabelText('Get directions to land trust listing')).toBeTruthy();
});

test('a route that is chosen among several stands out with its river', async () => {
  const routes = ['Upper', 'Lower'].map((name) => at({ uuid: name, name, river_id: 'madison' }));
  await open({ type: 'waterbody-route-selector', routes });
  await press('Select route');
  expect(map.getState()).toMatchObject({
    activeDrawer: { type: 'waterbody-route', route: routes[0] },
    userSelectedHydrologyWater: { uuid: 'madison' },
  });
});

test('species stand in order though their list is frozen, and a group goes off alone', async () => {
  await open({ type: 'species-layers' });
  const group = (name: string, ...species: string[]) => ({
    name,
    visibilities: Object.freeze(species.map((each) => ({ name: each, speciesCode: each }))),
  });
  const groups = Object.freeze([group('Trout', 'Rainbow', 'Brown'), group('Bass', 'Smallmouth')]);
  act(() => layers.setState({ groupedSpeciesList: groups as never }));
  const buttons = screen.getAllByTestId('RadioButton');
  expect(buttons.map(({ textContent }) => textContent)).toEqual(['Smallmouth', 'Brown', 'Rainbow']);

  for (const button of buttons) fireEvent.click(button);
  await press('Switch off Trout');
  expect(layers.getState().speciesVisibilities).toEqual({ Smallmouth: true, Brown: false, Rainbow: false });
});
