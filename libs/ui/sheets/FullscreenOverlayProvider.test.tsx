import { act, fireEvent, renderHook, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FullscreenOverlayProvider, useFullscreenOverlay } from './FullscreenOverlayProvider';

const metrics = {
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};

test('one panel takes the place of another, and the back key closes it', () => {
  const { result } = renderHook(useFullscreenOverlay, {
    wrapper: ({ children }) => (
      <SafeAreaProvider initialMetrics={metrics}>
        <FullscreenOverlayProvider>{children}</FullscreenOverlayProvider>
      </SafeAreaProvider>
    ),
  });
  const closeFirst = vi.fn();
  const closeSecond = vi.fn();
  const { showFullscreenOverlay } = result.current;
  act(() => showFullscreenOverlay({ content: <Text>first</Text>, onRequestClose: closeFirst }));
  act(() => showFullscreenOverlay({ content: <Text>second</Text>, onRequestClose: closeSecond }));
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeTruthy();

  // Keys are for a panel that has finished sliding up.
  for (let node = screen.getByText('second'); node.parentElement; node = node.parentElement)
    fireEvent.animationEnd(node);
  fireEvent.keyUp(document, { key: 'Escape' });
  expect(result.current.isFullscreenOverlayVisible).toBe(false);
  expect(closeFirst).not.toHaveBeenCalled();
  expect(closeSecond).toHaveBeenCalledTimes(1);
});
