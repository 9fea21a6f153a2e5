import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';

import { CollapsibleScrollProvider, useCollapsibleScroll } from './CollapsibleScrollProvider';
import { type DrawerHost, DrawerHostContext } from './DrawerHostContext';
import { DrawerTabPressProvider } from './DrawerTabPressProvider';
import { MapDrawerRefContext } from './MapDrawerRefContext';
import type { SheetRef } from './SheetHandle';
import { computeTabBarScrollOffset } from './tabBarScroll';
import { useCollapsibleTabScroll } from './useCollapsibleTabScroll';
import { useDrawerTabPress } from './useDrawerTabPress';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  // tab's x and width, viewport, scrolled by, content: scroll to
  ['hidden on the right', 280, 100, 300, 0, 600, 128],
  ['hidden on the left', 100, 80, 300, 200, 600, 52],
  ['hidden on the left, near the start', 20, 60, 300, 40, 600, 0],
  ['wider than the viewport with its neighbour', 100, 180, 200, 300, 1000, 128],
  ['in a row that fits', 280, 100, 300, 0, 290, 0],
  ['visible', 100, 100, 300, 0, 600, undefined],
  ['not laid out', 280, 100, 0, 0, 600, undefined],
])('a tab that is %s', (_, tabX, tabWidth, viewportWidth, currentScrollX, contentWidth, target) => {
  const row = { tabX, tabWidth, viewportWidth, currentScrollX, contentWidth };
  expect(computeTabBarScrollOffset(row)).toBe(target);
});

const routes = [{ key: 'overview' }, { key: 'conditions' }];

test('another tab raises the drawer, shows, and goes to where the header was at the press', () => {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void calls.push([name, ...args]);
  let y = 256;
  const { result } = renderHook(() =>
    useDrawerTabPress({
      routes,
      snapToIndex: note('snap'),
      scrollTabToPosition: note('scroll'),
      onTabChange: note('change'),
      getScrollY: () => y,
    }),
  );
  act(() => result.current.handleIndexChange(7));
  act(() => result.current.handleIndexChange(1));
  expect(calls).toEqual([['snap', 3]]);
  expect(result.current.activeIndex).toBe(0);
  y = 0;
  act(() => vi.runAllTimers());
  expect(result.current.activeIndex).toBe(1);
  expect(calls.splice(0)).toEqual([
    ['snap', 3],
    ['change', 1, 'conditions'],
    ['scroll', 'conditions', 256, true],
  ]);

  // The active tab goes back to its top and leaves the drawer where it is.
  act(() => result.current.handleIndexChange(1));
  act(() => vi.runAllTimers());
  expect(calls).toEqual([
    ['change', 1, 'conditions'],
    ['scroll', 'conditions', 0, true],
  ]);
});

test('the drawer to raise is the nearest that is known', () => {
  const raised: string[] = [];
  const sheet = (name: string): SheetRef => ({
    current: { present: () => undefined, close: () => undefined, snapToIndex: () => void raised.push(name) },
  });
  const host = { drawerRef: sheet('host'), setActiveSnapIndex: () => void raised.push('index') };
  const press = (Around: (props: { children: ReactNode }) => ReactNode) => {
    const { result } = renderHook(() => useDrawerTabPress({ routes, scrollTabToPosition: () => undefined }), {
      wrapper: Around,
    });
    act(() => result.current.handleIndexChange(1));
    return raised.splice(0);
  };
  const inHost = (children: ReactNode, more?: Partial<DrawerHost>) => (
    <DrawerHostContext value={{ ...host, ...more } as DrawerHost}>{children}</DrawerHostContext>
  );
  const inMap = (children: ReactNode) => (
    <MapDrawerRefContext value={sheet('map')}>{children}</MapDrawerRefContext>
  );

  expect(press(({ children }) => children)).toEqual([]);
  expect(press(({ children }) => inHost(children))).toEqual(['index', 'host']);
  expect(press(({ children }) => inHost(inMap(children)))).toEqual(['index', 'map']);
  const snapToIndex = () => void raised.push('host snaps');
  expect(press(({ children }) => inHost(inMap(children), { snapToIndex }))).toEqual(['host snaps']);
  expect(
    press(({ children }) =>
      inHost(
        <DrawerTabPressProvider snapToIndex={() => raised.push('provider')}>
          {children}
        </DrawerTabPressProvider>,
        { snapToIndex },
      ),
    ),
  ).toEqual(['provider']);
});

test('the end of a scroll decides whether the header counts as collapsed', () => {
  const { result } = renderHook(
    () => ({ tab: useCollapsibleTabScroll('overview'), header: useCollapsibleScroll() }),
    { wrapper: CollapsibleScrollProvider },
  );
  const end = (y: number) =>
    act(() =>
      result.current.tab.scrollViewProps.onScrollEndDrag({
        nativeEvent: { contentOffset: { x: 0, y } },
      } as never),
    );
  const isCollapsed = () => result.current.header.isHeaderCollapsed;

  end(127.9);
  act(() => vi.runAllTimers());
  expect(isCollapsed()).toBe(false);
  end(128);
  expect(isCollapsed()).toBe(false);
  act(() => vi.runAllTimers());
  expect(isCollapsed()).toBe(true);
  // A drag that ends far down, but whose momentum carries it back.
  end(200);
  end(60);
  act(() => vi.runAllTimers());
  expect(isCollapsed()).toBe(false);
});
