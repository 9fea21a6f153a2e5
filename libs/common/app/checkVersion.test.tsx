import { DialogHost } from '@libs/platform/DialogHost';
import { simulation } from '@libs/platform/simulator';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { checkVersion } from './checkVersion';

const openedPages = vi.spyOn(window, 'open').mockReturnValue(null);

beforeEach(() => {
  render(<DialogHost />);
});

test('an app that is up to date says nothing', async () => {
  await checkVersion();
  expect(screen.queryByRole('alertdialog')).toBeNull();
});

test.each([
  ['Remind Me Later', 0],
  ['Update Now', 1],
])('an old one asks for an update: %s', async (button, pages) => {
  simulation.setState({ storeVersion: { isNeeded: true, storeUrl: 'https://store.example/app' } });
  await act(async () => void checkVersion());
  fireEvent.click(await screen.findByText(button));
  expect(openedPages).toHaveBeenCalledTimes(pages);
});
