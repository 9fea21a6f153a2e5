import { KEPT_FORM } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { simulation } from '@libs/platform/simulator';
import { renderHook, waitFor } from '@testing-library/react';

import * as links from './receiveLink';
import { useLinks } from './useLinks';

vi.mock('@libs/platform/device/platformName', () => ({ platformName: 'android', isBrowser: true }));

test('the link of an earlier start, which Android gives again, opens nothing over the form that comes back', async () => {
  const receive = vi.spyOn(links, 'receiveLink');
  const start = async (initialLink: string) => {
    simulation.setState({ initialLink });
    const { result, unmount } = renderHook(useLinks);
    await waitFor(() => expect(result.current).toBeTruthy());
    unmount();
  };
  await start('tandrel://saved');
  Storage.setItem(KEPT_FORM, '{}');
  await start('tandrel://saved');
  expect(receive).toHaveBeenCalledTimes(1);
  await start('tandrel://settings');
  expect(receive).toHaveBeenCalledTimes(2);
});
