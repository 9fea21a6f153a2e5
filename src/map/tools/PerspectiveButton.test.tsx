import type { ApolloClient } from '@apollo/client';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { createMapStore } from '@/map/state/createMapStore';
import { MapContext } from '@/map/state/MapContext';

import { PerspectiveButton } from './PerspectiveButton';

test('a finger that stops the tilt half-way leaves no flat map under "2D"', () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const map = createMapStore({ client: {} as ApolloClient, showToast: vi.fn() });
  const setCamera = vi.fn();
  map.getState().cameraRef.current = { setCamera } as never;
  render(<PerspectiveButton />, {
    wrapper: ({ children }) => <MapContext value={map}>{children}</MapContext>,
  });
  fireEvent.click(screen.getByLabelText('Switch to 3D map.'));
  map.getState().poseRef.current = { pitch: 20 };
  act(() => void vi.advanceTimersByTime(1500));
  screen.getByLabelText('Switch to 2D map.');
  expect(setCamera.mock.calls.map(([{ pitch }]) => pitch)).toEqual([60, 60]);
});
