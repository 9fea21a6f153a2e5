import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';

import { TabbedTabBar } from './TabbedTabBar';

const routes = ['Overview', 'Conditions', 'Species', 'Access'].map((title) => ({ key: title, title }));
const openTab = () => screen.getByRole('tab', { selected: true }).textContent;

test('a scene comes with its first visit and stays, and a switch is told before it happens', async () => {
  const mount = vi.fn<(title: string) => void>();
  const Scene = ({ title }: { title: string }) => {
    useState(() => mount(title));
    return null;
  };
  const switches: unknown[] = [];
  const takeBack = vi.fn<(params: null) => void>();
  const tabs = (tab?: string) => (
    <TabbedTabBar
      routes={routes}
      routeParams={{ tab }}
      setRouteParams={takeBack}
      onTabSwitch={(key) => switches.push([openTab(), key])}
      renderScene={({ title }) => <Scene title={title} />}
    />
  );
  const { rerender } = render(tabs());
  expect(mount.mock.calls).toEqual([['Overview']]);

  for (const name of ['Access', 'Access', 'Overview', 'Access'])
    fireEvent.click(screen.getByRole('tab', { name }));
  expect(mount.mock.calls).toEqual([['Overview'], ['Access']]);

  await act(async () => rerender(tabs('Species')));
  expect(openTab()).toBe('Species');
  expect(takeBack.mock.calls).toEqual([[null]]);
  expect(mount).toHaveBeenCalledTimes(3);
  expect(switches).toEqual([
    ['Overview', 'Access'],
    ['Access', 'Overview'],
    ['Overview', 'Access'],
    ['Access', 'Species'],
  ]);
});
