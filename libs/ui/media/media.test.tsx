import { normalizeImages } from '@libs/ui/display/normalizeImages';
import { createStack } from '@libs/ui/navigation/createStack';
import type { Routes } from '@libs/ui/navigation/routes';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { ImageCarousel } from './ImageCarousel';
import { Pager } from './Pager';
import { useCarouselSession } from './useCarouselSession';

const photos = Array.from({ length: 7 }, (_, index) => ({ uri: `/${index}.png` }));

afterEach(() => void vi.useRealTimers());

test('photos are ordered: legacy, primary, then newest', () => {
  const input = [
    'address',
    { uri: 'old', createdOn: '2020-01-01T00:00:00Z', isLegacy: false },
    { uri: 'new', createdOn: '1767225600000' },
    { uri: 'primary', isPrimary: true },
    { uri: 'legacy', isLegacy: true, createdOn: '2010-01-01T00:00:00Z' },
  ];
  expect(normalizeImages(input).map(({ uri }) => uri)).toEqual([
    'legacy',
    'primary',
    'new',
    'old',
    'address',
  ]);
  expect(normalizeImages(null)).toEqual([]);
});

const Stack = createStack<{ Drawer: undefined } & Pick<Routes, 'ImageCarousel'>>();
const open = vi.fn<(params: unknown) => void>();
const showStrip = (props: Partial<ComponentProps<typeof ImageCarousel>>) => {
  const App = (more: Partial<ComponentProps<typeof ImageCarousel>>) => (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Drawer">
          {() => <ImageCarousel images={photos} {...props} {...more} />}
        </Stack.Screen>
        <Stack.Screen name="ImageCarousel">
          {({ route }) => {
            open(route.params);
            return null;
          }}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(<App />);
  return (more: typeof props) => rerender(<App {...more} />);
};
const buttons = () => screen.queryAllByRole('button').map((button) => button.getAttribute('aria-label'));

test.each([
  ['all photos', {}, 7, []],
  ['a few, and the way to the others', { limit: 5 }, 5, ['More photos']],
  ['all where the limit is not reached', { limit: 7 }, 7, []],
  [
    'a few, and a place for the own',
    { limit: 5, onContribute: vi.fn() },
    5,
    ['More photos', 'Contribute photos'],
  ],
  ['only a place for the own', { images: [], onContribute: vi.fn() }, 0, ['Contribute photos']],
])('a strip shows %s', (_, props, count, others) => {
  showStrip(props);
  expect(buttons()).toHaveLength(count + others.length);
  expect(buttons().slice(count)).toEqual(others);
});

test('any photo opens all of them, from the first', () => {
  const onBeforeNavigate = vi.fn();
  showStrip({ limit: 5, onBeforeNavigate });
  fireEvent.click(screen.getByRole('button', { name: 'Photo 4 of 7' }));
  expect(onBeforeNavigate).toHaveBeenCalledTimes(1);
  expect(open).toHaveBeenLastCalledWith({ images: photos, selected: 0 });
});

test('a pager whose last page goes while it is shown turns to the one before, and back once there is one again', async () => {
  const pager = (...items: string[]) => (
    <Pager items={items} width={300} initialPage={2} renderPage={(item) => <Text>{item}</Text>} />
  );
  const { rerender } = render(pager('map', 'photo', 'tile'));
  const strip = () => screen.getByTestId('pager').firstElementChild!;
  for (const [items, left] of [
    [['map', 'tile'], 300],
    [['map', 'new photo', 'tile'], 600],
  ] as const) {
    rerender(pager(...items));
    await vi.waitFor(() => expect(strip().getAttribute('style')).toContain(`(-${left}px)`));
  }
});

test('a placeholder shows for a second at least', () => {
  vi.useFakeTimers();
  const change = showStrip({ loading: true });
  const isLoading = () => screen.queryByLabelText('Loading photos') !== null;
  const wait = (time: number) => act(() => vi.advanceTimersByTime(time));
  wait(200);
  change({ loading: false });
  wait(790);
  expect(isLoading()).toBe(true);
  wait(20);
  expect(isLoading()).toBe(false);

  change({ loading: true });
  expect(isLoading()).toBe(true);
  wait(1500);
  change({ loading: false });
  wait(1);
  expect(isLoading()).toBe(false);
});

test('a carousel tells how it was gone through, and its end once', () => {
  const onSessionUpdate = vi.fn();
  const onSessionComplete = vi.fn();
  const { result } = renderHook(() => useCarouselSession({ onSessionUpdate, onSessionComplete }));
  for (const index of [1, 2, 1]) result.current.visit(index);
  const session = {
    currentSlide: 2,
    slide1ViewCount: 1,
    slide2ViewCount: 2,
    slide3ViewCount: 1,
    slideSequence: '1_2_3_2',
  };
  expect(onSessionUpdate).toHaveBeenLastCalledWith(session);
  result.current.complete('close_button');
  result.current.complete('cta_button');
  expect(onSessionComplete.mock.calls).toEqual([
    [{ ...session, exitAction: 'close_button', sessionDurationMs: expect.any(Number) }],
  ]);
});
