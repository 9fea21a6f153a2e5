import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useCollapsibleScroll } from '../DrawerKit';
import { TabbedDrawer } from './TabbedDrawer';
import { TabPage } from './TabPage';

let scrollTo: (y: number) => void;
vi.mock('@gorhom/bottom-sheet', async (original) => ({
  ...(await original<object>()),
  BottomSheetScrollView: (props: { onScroll: (event: object) => void; children: ReactNode }) => {
    scrollTo = (y) => props.onScroll({ nativeEvent: { contentOffset: { y } } });
    return props.children;
  },
}));

test('a tab that still glides after another was pressed leaves the header open', async () => {
  // On a small phone the header stays away.
  vi.spyOn(document.documentElement, 'clientHeight', 'get').mockReturnValue(844);
  fireEvent(window, new Event('resize'));
  let scrollY!: SharedValue<number>;
  const Header = () => {
    ({ scrollY } = useCollapsibleScroll());
    return null;
  };
  const tabs = ['Overview', 'Conditions'].map((title) => ({
    key: title,
    title,
    content: (
      <TabPage tabKey={title}>
        <Text>{`${title} of the river`}</Text>
      </TabPage>
    ),
  }));
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <TabbedDrawer
        drawer={tabs}
        title="River"
        header={<Header />}
        tabs={tabs}
        // It is gone only once React has drawn the next one.
        onTabChange={() => scrollTo(400)}
        onClose={() => undefined}
        reportRestingSnapHeight={() => undefined}
        restingPeek={0}
      />
    </SafeAreaInsetsContext>,
  );
  await screen.findByText('Overview of the river');
  scrollTo(300);
  expect(scrollY.get()).toBe(300);
  fireEvent.click(screen.getByText('Conditions'));
  await screen.findByText('Conditions of the river');
  await waitFor(() => expect(scrollY.get()).toBe(0));
  scrollTo(200);
  expect(scrollY.get()).toBe(200);
});
