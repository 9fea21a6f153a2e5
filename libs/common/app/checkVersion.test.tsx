import { ampli } from '@libs/data-access/ampli';
import { DialogHost } from '@libs/platform/dialogs/DialogHost';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';
import { simulation } from '@libs/platform/simulator';
import { act, fireEvent, render, screen } from '@testing-library/react';

import { checkVersion } from './checkVersion';

const openedPages = vi.spyOn(window, 'open').mockReturnValue(null);
const events = () =>
  recordedCalls('analytics').map(({ args }) => (args[0] as { event_type: string }).event_type);

ampli.load({ environment: 'production' });

beforeEach(() => {
  clearRecordedCalls();
  render(<DialogHost />);
});

test('an app that is up to date says nothing', async () => {
  await checkVersion();
  expect(screen.queryByRole('alertdialog')).toBeNull();
  expect(events()).toEqual([]);
});

test.each([
  ['Remind Me Later', 'update_prompt_remind_me_later_tapped', 0],
  ['Update Now', 'update_prompt_update_now_tapped', 1],
])('an old one asks for an update: %s', async (button, event, pages) => {
  simulation.setState({ storeVersion: { isNeeded: true, storeUrl: 'https://store.example/app' } });
  await act(async () => void checkVersion());
  fireEvent.click(await screen.findByText(button));
  expect(events()).toEqual(['update_prompt_viewed', event]);
  expect(openedPages).toHaveBeenCalledTimes(pages);
});
