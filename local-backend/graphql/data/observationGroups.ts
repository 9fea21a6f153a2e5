import { randomUUID } from 'node:crypto';

import type { Collection, StoredRecord } from '../store';
import { newestFirst } from './dates';
import type { User } from './users';

type Observation = StoredRecord & { groupId?: string | null; createdOn?: string | null };

/** What was seen at one place stands together; the newest first, both groups and what is in them. */
export const grouped = <T extends Observation>(observations: T[]) => {
  const groups = new Map<string, T[]>();
  for (const each of newestFirst(observations)) {
    const key = each.groupId ?? each.uuid;
    groups.set(key, [...(groups.get(key) ?? []), each]);
  }
  return [...groups.values()].map((items) => ({
    count: items.length,
    createdOn: items.at(-1)!.createdOn,
    groupId: items[0]!.groupId,
    items,
  }));
};

/** The group of a new observation. One that stood alone until now gets its group with its second. */
export const groupFor = <T extends Observation>(
  all: Collection<T>,
  user: User,
  groupId?: string | null,
  neighbour?: string | null,
) => {
  const other = groupId ? undefined : all.of(user).find(({ uuid }) => uuid === neighbour);
  // Without a word of a group, a repeated create leaves the group that has formed since.
  if (!other) return groupId ?? undefined;
  return other.groupId ?? all.change(user, other.uuid, { groupId: randomUUID() } as Partial<T>).groupId;
};
