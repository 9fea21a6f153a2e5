import type { ApolloClient } from '@apollo/client';
import { LAST_WEATHER_LAYER_SELECTED, MAP_LAYERS_DRAWER_LAST_TOGGLED } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';

import type { OverlayVisibilities } from '@/map/state/catalogues/overlayVisibilities';
import { createMapLayersStore } from '@/map/state/createMapLayersStore';
import { createMapStore } from '@/map/state/createMapStore';

import { onHatchToggle, toggleDepthMaps, togglePropertyLayers } from './layerToggles';
import { keepUpWithTime, onToggleWeather } from './onToggleWeather';
import { getSummary } from './summaries';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 5, 1, 14, 37) });
  Storage.setItem(MAP_LAYERS_DRAWER_LAST_TOGGLED, 'unreadable');
});
afterEach(() => vi.useRealTimers());

test('of weather layers switched in a row the last one shows, from the present hour on', () => {
  const { getState } = createMapStore({ client: {} as ApolloClient, showToast: () => {} });
  const toggle = (name: string, value = true) =>
    onToggleWeather({ ...getState(), value, selectedVisibilityData: { name, label: name } });

  toggle('temperature');
  toggle('rainIntensity');
  vi.advanceTimersByTime(100);
  const { currentWeatherVisibility, weatherLayerTimestamp, weatherLayerTimestampOptions } = getState();
  expect(currentWeatherVisibility?.name).toBe('rainIntensity');
  expect(weatherLayerTimestamp).toBe(new Date(2026, 5, 1, 14).toISOString());
  expect(weatherLayerTimestampOptions).toHaveLength(101);
  expect(weatherLayerTimestampOptions?.at(-1)).toEqual(new Date(2026, 5, 3, 14));
  expect(Storage.getItem(LAST_WEATHER_LAYER_SELECTED)).toBe('rainIntensity');

  toggle('windParticles');
  expect(getState().weatherLayerTimestampOptions).toEqual([]);
  toggle('windParticles', false);
  vi.runAllTimers();
  expect([getState().currentWeatherVisibility, getState().weatherLayerTimestamp]).toEqual([null, null]);
  expect(JSON.parse(Storage.getItem(MAP_LAYERS_DRAWER_LAST_TOGGLED)!).weather.name).toBe('windParticles');
});

test('an overlay that stays on goes along with the hours, but not past a later time that was chosen', () => {
  const { getState } = createMapStore({ client: {} as ApolloClient, showToast: () => {} });
  const rain = { name: 'rainIntensity', label: 'Rain' };
  onToggleWeather({ ...getState(), value: true, selectedVisibilityData: rain });
  const shownAt = (hour: number, minute: number) => {
    vi.setSystemTime(new Date(2026, 5, 1, hour, minute));
    keepUpWithTime(getState());
    return new Date(getState().weatherLayerTimestamp!).getHours();
  };
  getState().setWeatherLayerTimestamp(new Date(2026, 5, 1, 13).toISOString());
  expect(shownAt(14, 59)).toBe(13);
  expect(shownAt(17, 5)).toBe(17);
  expect(getState().weatherLayerTimestampOptions?.[0]).toEqual(new Date(2026, 5, 1, 15));
  getState().setWeatherLayerTimestamp(new Date(2026, 5, 1, 20).toISOString());
  expect(shownAt(19, 0)).toBe(20);
  expect(shownAt(21, 0)).toBe(21);
});

const requestReview = () => {};
const hatch = { value: true, selected: 'cicadaHatch', selectedVisibilityData: { label: 'Cicadas' } } as const;
type Layers = ReturnType<ReturnType<typeof createMapLayersStore>['getState']>;
test.each<[string, OverlayVisibilities, (layers: Layers) => unknown, OverlayVisibilities]>([
  [
    'one land layer on: all go off',
    { landOwner: true },
    (layers) => togglePropertyLayers({ ...layers, requestReview }),
    { publicLand: false, privateLand: false, landOwner: false },
  ],
  [
    'none on: all come on',
    {},
    (layers) => togglePropertyLayers({ ...layers, requestReview }),
    { publicLand: true, privateLand: true, landOwner: true },
  ],
  [
    'a depth map on: it goes off',
    { bathymetry: true },
    toggleDepthMaps,
    { bathymetry: false, navionicsBathymetry: false },
  ],
  [
    'none on: the detailed one comes on',
    {},
    toggleDepthMaps,
    { bathymetry: false, navionicsBathymetry: true },
  ],
  ['a hatch', {}, (layers) => onHatchToggle({ ...layers, ...hatch }), { cicadaHatch: true }],
])('%s', (_, before, toggle, after) => {
  const { getState } = createMapLayersStore();
  getState().setOverlayVisibilities((overlays) => ({ ...overlays, ...before }));
  toggle(getState());
  expect(getState().visibilities).toMatchObject(after);
});

test('a group tells what is shown of it', () => {
  const options = [
    { poiId: 2, label: 'Boat Ramps' },
    { poiId: 13, label: 'Flow Stations' },
    { poiId: 8, label: 'Dams' },
  ];
  expect(getSummary({ 2: true, 8: true }, options, 'poiId')).toBe('Boat Ramps, Dams');
  expect(getSummary({}, options, 'poiId')).toBe('0 of 3');
});
