import { formatAge } from '@libs/common/format/dates';

import type { OwnComment } from './ownRecords';
import { toRecentActivity } from './recentActivity';

const named = (name: string) => ({ id: '1', uuid: 'u', name, title: name, pointOfInterestType: null });

test.each<[Partial<OwnComment>, string]>([
  [{ water: named('Madison'), poi: named('Ramp') }, 'Madison'],
  [{ poi: named('Ramp'), paddleGroup: named('Club') }, 'Ramp'],
  [{ event: named('Float'), paddleGroup: named('Club') }, 'Club: Float'],
  [{ event: named('Float') }, 'Float'],
  [{ event: named(''), paddleGroup: named('Club') }, 'Club'],
  [{}, 'Comment'],
])('a comment is titled by where it stands (%#)', (comment, title) => {
  expect(toRecentActivity({ comments: [comment] })[0]?.title).toBe(title);
});

test('the newest comes first, however its time is written, and what has none last', () => {
  const items = toRecentActivity({
    comments: [{ comment: 'a'.repeat(80) }, { comment: 'b'.repeat(81), createdOn: '2024-06-02T00:00:00Z' }],
    routes: [
      { distance: 3.25, createdOn: String(Date.UTC(2024, 5, 3)) },
      { title: 'Loop', distance: 0, createdOn: '2024-06-02T00:00:00Z' },
    ],
    waypoints: [{ title: '', createdOn: '2024-06-01T00:00:00Z' }],
  });
  expect(items.map(({ title, subtitle }) => [title, subtitle])).toEqual([
    ['Untitled Route', '3.3 mi'],
    ['Comment', `${'b'.repeat(80)}...`],
    ['Loop', ''],
    ['Untitled Waypoint', ''],
    ['Comment', 'a'.repeat(80)],
  ]);
});

test('ages are rounded down, and go no further than months', () => {
  const minutes = [-10, 0.9, 1, 59.9, 60, 24 * 60, 30 * 24 * 60 - 1, 400 * 24 * 60];
  expect(minutes.map((each) => formatAge(Date.now() - each * 60_000)).join()).toBe(
    'Just now,Just now,1m ago,59m ago,1h ago,1d ago,29d ago,13mo ago',
  );
  expect(formatAge('soon')).toBe('');
});
