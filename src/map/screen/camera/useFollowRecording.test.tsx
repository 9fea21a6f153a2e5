import type { ApolloClient } from '@apollo/client';
import type { CameraStop } from '@libs/map-view';
import { act, renderHook } from '@testing-library/react';

import { createMapStore } from '@/map/state/createMapStore';
import { MapContext } from '@/map/state/MapContext';

import { useFollowRecording } from './useFollowRecording';

/** A recording on the water, and a camera that breaks off one move for the next. */
const record = () => {
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  let shown: CameraStop = {};
  const setCamera = vi.fn((stop: CameraStop) => {
    shown = stop;
  });
  map.getState().cameraRef.current = { setCamera } as never;
  map.getState().mapRef.current = { getZoom: async () => 12 } as never;
  const paddleTo = (latitude: number) => act(() => map.setState({ liveCoords: [-111, latitude] }));
  renderHook(useFollowRecording, {
    wrapper: ({ children }) => <MapContext value={map}>{children}</MapContext>,
  });
  act(() => map.setState({ isTrackingActive: true, userLocationCoords: [-111, 45] }));
  vi.advanceTimersByTime(1000);
  return { map, paddleTo, setCamera, shown: () => shown };
};

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

test('the next position neither stops a tilt or turn half-way, nor do these leave the user behind', () => {
  const { map, paddleTo, shown } = record();
  void map.getState().moveCamera({ pitch: 60, animationDuration: 1500 });
  vi.advanceTimersByTime(700);
  paddleTo(45.1);
  vi.advanceTimersByTime(300);
  void map.getState().moveCamera({ heading: 0, animationDuration: 300 });
  paddleTo(45.2);
  expect(shown()).toMatchObject({ centerCoordinate: [-111, 45.2], pitch: 60, heading: 0 });
  // What is over leaves the next move alone.
  vi.advanceTimersByTime(1000);
  paddleTo(45.3);
  expect(shown()).toEqual({ centerCoordinate: [-111, 45.3], animationDuration: 500 });
});

test('the map stays at a town that was searched, and comes back from a form', async () => {
  const { map, paddleTo, shown } = record();
  map.getState().setActiveDrawer({ type: 'hazard-report', coordinates: [-111, 45], opening: {} });
  await map.getState().flyToPoint([-111.1, 45]);
  map.getState().resetDrawers();
  paddleTo(45.1);
  expect(shown().centerCoordinate).toEqual([-111, 45.1]);

  await map.getState().flyToPoint([-112, 46]);
  paddleTo(45.2);
  expect(shown().centerCoordinate).toEqual([-112, 46]);
});

test('a map that turns with the user stays with the recording once it is turned north', async () => {
  const { map, paddleTo, setCamera, shown } = record();
  map.getState().setLocationButtonMode('heading');
  setCamera.mockClear();
  paddleTo(45.1);
  expect(setCamera).not.toHaveBeenCalled();
  void map.getState().moveCamera({ heading: 0, animationDuration: 300 });
  await vi.advanceTimersByTimeAsync(1000);
  paddleTo(45.2);
  expect(setCamera.mock.calls).toEqual([
    [{ heading: 0, animationDuration: 300 }],
    [expect.objectContaining({ centerCoordinate: [-111, 45.2] })],
  ]);
  expect(shown().heading).toBeUndefined();
});
