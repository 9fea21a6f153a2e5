import { useDialogs } from '@libs/platform/dialogs/dialogQueue';
import { simulation } from '@libs/platform/simulator';
import { act, renderHook } from '@testing-library/react';

import { useLocateInPicker } from './useLocateInPicker';

test.each([
  ['goes to the user', false],
  ['stays at a place that the user has chosen meanwhile', true],
])('a picker that opens without a place %s', async (_, choosesFirst) => {
  simulation.setState({ permissions: { location: 'granted' } });
  const userRef = { current: null as never };
  const moveTo = vi.fn();
  const { result } = renderHook(() => useLocateInPicker({ userRef, zoomLevel: 13, moveTo }));
  await act(async () => {
    const search = result.current.locateQuietly();
    if (choosesFirst) result.current.noteChoice();
    userRef.current = { state: { coordinates: [-111, 45] } } as never;
    await search;
  });
  expect(moveTo.mock.calls).toEqual(choosesFirst ? [] : [[[-111, 45]]]);
});

test('who shares only an approximate position is shown the way to the settings', async () => {
  simulation.setState({ permissions: { location: 'limited' } });
  const moveTo = vi.fn();
  const { result } = renderHook(() =>
    useLocateInPicker({ userRef: { current: null }, zoomLevel: 13, moveTo }),
  );
  await act(() => result.current.locate());
  expect(useDialogs.getState().queue.map(({ title }) => title)).toEqual(['Enable your Location']);
  expect(result.current.explainer.visible).toBe(false);
  expect(moveTo).not.toHaveBeenCalled();
});
