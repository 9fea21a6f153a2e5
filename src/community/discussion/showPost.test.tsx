import { screen } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { holdBack } from '@testing/holdBack';
import { renderScreens } from '@testing/renderScreens';

import { EventDetailScreen, GroupDetailScreen, TripReportDetailScreen } from '@/community';
import { press, samples, type } from '@/community/testing';
import { MapProvider } from '@/map/state/MapProvider';

const sharedTrip = async () => {
  const query = '{ communityFeed(limit: 99) { items { journalEntryUuid } } }';
  const { items } = await ask<{ items: { journalEntryUuid: string | null }[] }>(query);
  return items.find(({ journalEntryUuid }) => journalEntryUuid);
};

test.each([
  [
    GroupDetailScreen,
    () => ({ groupUuid: samples.club }),
    'Group post input',
    'Send post',
    'PaddleGroupFeed',
  ],
  [
    EventDetailScreen,
    () => ({ eventUuid: samples.headwatersFloat }),
    'Event comment input',
    'Send comment',
    'EventFeed',
  ],
  [TripReportDetailScreen, sharedTrip, 'Comment input', 'Submit comment', 'TripReportComments'],
])('%# a new post shows before its discussion has come again', async (Screen, params, input, send, list) => {
  const backend = connectBackend();
  await renderScreens({ Screen }, { params: await params(), providers: [MapProvider] });
  await press('Add comment');
  await type(input, 'Low water');
  await backend.answered();
  holdBack(`query Get${list}`);
  await press(send);
  expect(await screen.findAllByText(/Low water/, { ignore: 'textarea' })).toHaveLength(1);
});
