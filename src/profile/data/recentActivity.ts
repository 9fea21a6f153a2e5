import { dateMs } from '@libs/common/format/dates';
import { useMemo } from 'react';

import type { OwnComment, OwnRecords } from './ownRecords';

export interface RecentActivityItem {
  type: 'comment' | 'route' | 'waypoint';
  id: string;
  title: string;
  subtitle: string;
  /** As the server sent it; empty when there is none. */
  date: string;
}

interface Made {
  uuid?: string | null;
  createdOn?: string | number | null;
}

interface Records {
  comments?: readonly (Made & Partial<OwnComment>)[] | null;
  routes?: readonly (Made & { title?: string | null; distance?: number | null })[] | null;
  waypoints?: readonly (Made & { title?: string | null; notes?: string | null })[] | null;
}

const excerpt = (text?: string | null) =>
  text && text.length > 80 ? `${text.slice(0, 80)}...` : (text ?? '');

const commentTitle = ({ water, poi, event, paddleGroup }: Partial<OwnComment>) =>
  water?.name ??
  poi?.name ??
  (event?.title ? [paddleGroup?.name, event.title].filter(Boolean).join(': ') : paddleGroup?.name) ??
  'Comment';

const item = (
  type: RecentActivityItem['type'],
  { uuid, createdOn }: Made,
  title: string,
  subtitle: string,
) => ({
  type,
  id: uuid ?? '',
  title,
  subtitle,
  date: String(createdOn ?? ''),
});

/** Newest first, and last what has no date. */
export const toRecentActivity = ({ comments, routes, waypoints }: Records): RecentActivityItem[] =>
  [
    ...(comments ?? []).map((each) => item('comment', each, commentTitle(each), excerpt(each.comment))),
    ...(routes ?? []).map((each) =>
      item(
        'route',
        each,
        each.title || 'Untitled Route',
        each.distance ? `${each.distance.toFixed(1)} mi` : '',
      ),
    ),
    ...(waypoints ?? []).map((each) =>
      item('waypoint', each, each.title || 'Untitled Waypoint', excerpt(each.notes)),
    ),
  ].toSorted((one, other) => dateMs(other.date) - dateMs(one.date));

export const useRecentActivity = ({ comments, routes, waypoints }: OwnRecords, limit = 3) =>
  useMemo(
    () => toRecentActivity({ comments, routes, waypoints }).slice(0, limit),
    [comments, routes, waypoints, limit],
  );
