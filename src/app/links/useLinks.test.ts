import { simulation } from '@libs/platform/simulator';
import { renderHook, waitFor } from '@testing-library/react';

import * as links from './receiveLink';
import { useLinks } from './useLinks';

vi.mock('@libs/platform/device/platformName', () => ({ platformName: 'android', isBrowser: true }));

const receive = vi.spyOn(links, 'receiveLink');
beforeEach(() => void receive.mockClear());

const start = async (opened: { initialLink?: string; initialPushLink?: string }) => {
  simulation.setState({ initialLink: undefined, initialPushLink: undefined, ...opened });
  const { result, unmount } = renderHook(useLinks);
  await waitFor(() => expect(result.current).toBeTruthy());
  unmount();
};

test('Android opens the link of the push message that started the app', async () => {
  await start({ initialPushLink: 'tandrel://saved' });
  expect(receive).toHaveBeenCalledExactlyOnceWith('tandrel://saved');
});
