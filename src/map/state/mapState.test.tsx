import type { ApolloClient } from '@apollo/client';
import { MAP_3D_MODE_PREFERRED, SNAP_TO_RIVER } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { act, render, screen } from '@testing-library/react';
import { isValidElement, type ReactNode } from 'react';

import { createMapStore } from './createMapStore';
import { MapContext, useMapContext } from './MapContext';

const showToast = vi.fn<(content: ReactNode, duration?: number) => void>();
const toasts = () =>
  showToast.mock.calls.map(([content, duration]) => [
    isValidElement<{ children: string }>(content) && content.props.children,
    duration,
  ]);
const createStore = () => createMapStore({ client: {} as ApolloClient, showToast });

beforeEach(() => {
  vi.useFakeTimers();
  showToast.mockClear();
  Storage.removeItem(SNAP_TO_RIVER);
});
afterEach(() => vi.useRealTimers());

const layers = { type: 'layers' } as const;

test('while drawers are suppressed none opens, but any closes', () => {
  const { getState } = createStore();
  const { setActiveDrawer, suppressDrawerOpens } = getState();
  setActiveDrawer(layers);
  suppressDrawerOpens();
  vi.advanceTimersByTime(200);
  setActiveDrawer({ type: 'tracking' });
  expect(getState().activeDrawer).toBe(layers);
  setActiveDrawer(null);
  suppressDrawerOpens(); // doesn't extend the first one
  vi.advanceTimersByTime(300);
  setActiveDrawer(layers);
  expect(getState().activeDrawer).toBe(layers);
});

test('a reset lets go of selections and tools, and keeps what outlives a drawer', () => {
  const { getState } = createStore();
  const map = getState();

  map.setActiveDrawer(layers);
  map.setWaypointColorSelected('#ffffff');
  map.setTabSelected('explore');
  map.setCreatingRoute('measure');
  map.setMeasuring(true);
  map.setRoutePoints([
    { point: { type: 'Feature', geometry: { type: 'Point', coordinates: [0, 0] }, properties: {} } },
  ]);
  map.resetDrawers(false);
  expect(getState()).toMatchObject({
    activeDrawer: null,
    waypointColorSelected: '#06B6D4',
    measuring: false,
    routePoints: [],
    tabSelected: 'explore',
    creatingRoute: 'measure',
  });

  map.resetDrawers();
  expect(getState().creatingRoute).toBe('');
});

test('the map is tilted at the next start, unless the choice could not be kept', () => {
  expect(createStore().getState().setIs3D(true)).toBe(true);
  const { getState } = createStore();
  expect(getState().is3D).toBe(true);

  vi.spyOn(console, 'error').mockReturnValueOnce();
  vi.spyOn(Storage, 'setItemOrThrow').mockImplementationOnce(() => {
    throw new Error('full');
  });
  expect(getState().setIs3D(false)).toBe(false);
  expect(getState().is3D).toBe(true);
  Storage.removeItem(MAP_3D_MODE_PREFERRED);
});

test('only a target that takes long is announced', () => {
  const { getState } = createStore();
  const { setMapTargetPending } = getState();
  const water = { reason: 'deep-link-water', toastMessage: 'Loading waterbody…' };
  setMapTargetPending(water);
  vi.advanceTimersByTime(2000);
  // Who waits for something else leaves it alone.
  setMapTargetPending((current) => (current?.reason === 'route-param-poi' ? null : current));
  expect(getState().mapTargetPending).toBe(true);
  getState().resetDrawers();
  vi.advanceTimersByTime(5000);
  expect([getState().mapTargetPending, toasts()]).toEqual([false, []]);

  setMapTargetPending(water);
  vi.advanceTimersByTime(3000);
  expect(toasts()).toEqual([['Loading waterbody…', 2500]]);
});

test.each([
  ['from afar it comes down to zoom 10', 8, [[-111, 45]], 10],
  ['near by it keeps the zoom', 12, [[-111, 45]], 12],
  ['it takes the zoom it is given', 12, [[-111, 45], 0], 0],
  ['it stays where it is for a place that is none', 12, [['-111', 45]], undefined],
  ['and for no place', 12, [null], undefined],
])('the camera flies: %s', async (_, current, flight, expected) => {
  const { cameraRef, mapRef, flyToPoint } = createStore().getState();
  const setCamera = vi.fn();
  cameraRef.current = { setCamera } as never;
  mapRef.current = { getZoom: async () => current } as never;
  await flyToPoint(...(flight as [unknown, number?]));
  expect(setCamera.mock.calls[0]?.[0].zoomLevel).toBe(expected);
});

test.each([
  [null, true],
  ['true', true],
  ['false', false],
  ['?', false],
])('with %s stored, following the river is %s', (stored, expected) => {
  if (stored) Storage.setItem(SNAP_TO_RIVER, stored);
  expect(createStore().getState().snapToRiver).toBe(expected);
});

test('a component is redrawn only for what it selects', () => {
  const store = createStore();
  const drawn = vi.fn();
  const Tools = () => {
    const { measuring, routePoints } = useMapContext((map) => ({
      measuring: map.measuring,
      routePoints: map.routePoints,
    }));
    drawn();
    return `${measuring} ${routePoints.length}`;
  };
  render(
    <MapContext value={store}>
      <Tools />
    </MapContext>,
  );
  act(() => {
    store.getState().setActiveDrawer(layers);
    store.getState().setMapHeading(90);
  });
  act(() => store.getState().resetDrawers());
  expect(drawn).toHaveBeenCalledTimes(1);
  act(() => store.getState().setMeasuring((measuring) => !measuring));
  expect(screen.getByText('true 0')).toBeTruthy();
  expect(() => render(<Tools />)).toThrow('useMapContext must be used within a MapProvider');
});
