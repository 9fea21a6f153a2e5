import { Storage } from '@libs/data-access/storage/storage';
import { simulation } from '@libs/platform/simulator';

import { requestReview } from './requestReview';

const DAY_MS = 86_400_000;
const prompts = () => simulation.getState().reviewRequests;

beforeEach(() => {
  vi.useFakeTimers();
  Storage.multiRemove(Storage.getAllKeys());
  simulation.setState({ reviewRequests: 0 });
});
afterEach(() => void vi.useRealTimers());

const moments = async (...triggers: string[]) => {
  for (const trigger of triggers) requestReview(trigger);
  await vi.advanceTimersByTimeAsync(2000);
};

test('users are asked for a review from their third session on, at most once a day and three times in all', async () => {
  Storage.setItem('sessionCount', '2');
  await moments('savedRoute');
  expect(prompts()).toBe(0);

  Storage.setItem('sessionCount', '3');
  await moments('publicLandLayerOn', 'addedSecondMyWater');
  expect(prompts()).toBe(0);
  await moments('savedRoute', 'propertyLayerOn');
  expect(prompts()).toBe(1);

  for (const trigger of ['savedRoute', 'addedSecondMyWater', 'sharedWaypoint', 'intelligenceResponse']) {
    vi.setSystemTime(Date.now() + DAY_MS);
    await moments(trigger);
  }
  expect(prompts()).toBe(3);
});
