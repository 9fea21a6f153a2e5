import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { FullWidthImage } from './FullWidthImage';
import { ImageCarouselScreen } from './ImageCarouselScreen';

const metrics = {
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
  frame: { x: 0, y: 0, width: 390, height: 844 },
};
const inFront = { isFocused: () => true, addListener: () => () => undefined };
const images = ['/a.png', '/b.png', '/c.png'];

test.each([
  ['the photo that was chosen', { images, selected: 1 }, '2 of 3'],
  ['the last photo for an index beyond it', { images, selected: 9 }, '3 of 3'],
  ['the first one for an index before it', { images, selected: -1 }, '1 of 3'],
  ['what a reloaded address has left', { images: '/a.png', selected: 'x' }, '1 of 1'],
  ['only the way back without photos', { images: [], selected: 0 }, undefined],
  ['only the way back without anything', undefined, undefined],
])('the viewer shows %s', (_, params, position) => {
  const goBack = vi.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <BottomSheetModalProvider>
        <NavigationContext value={inFront as never}>
          <ImageCarouselScreen route={{ params: params as never }} navigation={{ goBack }} />
        </NavigationContext>
      </BottomSheetModalProvider>
    </SafeAreaProvider>,
  );
  expect(screen.queryByText(/^\d+ of \d+$/)?.textContent).toBe(position);
  fireEvent.click(screen.getByRole('button', { name: 'Go back.' }));
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a photo that can’t be loaded leaves only the warning, and another one gets its try', () => {
  const { container, rerender } = render(<FullWidthImage uri="/gone.png" />);
  fireEvent.error(container.querySelector('img')!);
  expect(screen.getByText('Unable to load image')).toBeTruthy();
  expect(container.querySelector('img')).toBeNull();
  rerender(<FullWidthImage uri="/a.png" />);
  expect(container.querySelector('img')).not.toBeNull();
});
