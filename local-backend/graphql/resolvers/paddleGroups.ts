import { randomUUID } from 'node:crypto';

import type { Resolvers } from '../../generated/resolvers';
import { comments, writeComment } from '../data/comments';
import { newestFirst, now } from '../data/dates';
import { events } from '../data/events';
import { notify } from '../data/notifications';
import {
  groupMembers,
  isAbout,
  membershipIn,
  membersOf,
  type PaddleGroup,
  paddleGroups as all,
} from '../data/paddleGroups';
import { page, part } from '../data/pages';
import { ownerOf, personByUuid } from '../data/people';
import { nameOf, type User } from '../data/users';
import { waterById } from '../data/waters';
import { nextId } from '../store';

const groupNamed = (uuid: string) => {
  const group = all.find(uuid);
  if (!group) throw new Error('group not found');
  return group;
};

const asMember = (user: User, uuid: string) => {
  const group = groupNamed(uuid);
  if (!membershipIn(uuid, user)) throw new Error('Join the group first');
  return group;
};

const asAdmin = (user: User, uuid: string) => {
  const group = groupNamed(uuid);
  if (membershipIn(uuid, user)?.role !== 'admin') throw new Error('Only an admin of the group can do this');
  return group;
};

/** A group that has nobody left is run by who comes next. */
const join = (user: User, groupUuid: string) =>
  membershipIn(groupUuid, user) ??
  groupMembers.save(
    user,
    { uuid: randomUUID(), groupUuid, role: membersOf(groupUuid).length > 0 ? 'member' : 'admin' },
    { joinedOn: now() },
  );

/** When the last admin goes, whoever joined first takes over. */
const leave = (user: User, groupUuid: string) => {
  const membership = membershipIn(groupUuid, user);
  if (!membership) return;
  groupMembers.remove(user, membership.uuid);
  const [heir, ...others] = membersOf(groupUuid);
  if (heir && ![heir, ...others].some(({ role }) => role === 'admin'))
    groupMembers.put({ ...heir, role: 'admin' });
};

const setWaters = (group: PaddleGroup, waterIds: string[]) => {
  all.put({ ...group, waterIds: [...new Set(waterIds)] });
  return true;
};

export const paddleGroups: Resolvers = {
  Query: {
    paddleGroupsForWater(_, { waterId, limit }) {
      const water = waterById(waterId);
      return part(water ? all.all().filter((group) => isAbout(group, water)) : [], { limit });
    },
    paddleGroup: (_, { uuid }) => all.find(uuid),
    myPaddleGroups: (_, range, { me }) =>
      page(
        all.all().filter(({ uuid }) => membershipIn(uuid, me())),
        range,
      ),
    discoverPaddleGroups(_, { search, ...range }) {
      const words = search?.trim().toLowerCase() ?? '';
      const found = all
        .all()
        .filter(({ name, description }) => `${name} ${description ?? ''}`.toLowerCase().includes(words));
      return page(found, range);
    },
    paddleGroupMembers: (_, { groupUuid, ...range }) => page(membersOf(groupUuid), range),
    paddleGroupFeed: (_, { groupUuid, ...range }) =>
      page(
        newestFirst(comments.all().filter((post) => post.groupUuid === groupUuid && !post.eventUuid)),
        range,
      ),
    paddleGroupEvents: (_, { groupUuid, ...range }) =>
      page(
        events.all().filter((event) => event.groupUuid === groupUuid),
        range,
      ),
  },
  PaddleGroup: {
    memberCount: (group) => membersOf(group.uuid).length,
    isJoined: (group, _, { user }) => !!membershipIn(group.uuid, user),
    role: (group, _, { user }) => membershipIn(group.uuid, user)?.role,
    creator: (group) => ownerOf(group),
    waters: (group) => group.waterIds.flatMap((id) => waterById(id) ?? []),
  },
  GroupMember: {
    appUser: (member) => ownerOf(member),
  },
  Mutation: {
    createPaddleGroup(_, { waterIds, ...sent }, { me }) {
      const uuid = randomUUID();
      join(me(), uuid);
      return all.save(
        me(),
        { ...sent, uuid, waterIds: [...new Set(waterIds?.map(String))] },
        { id: nextId(), createdOn: now() },
      );
    },
    updatePaddleGroup: (_, { uuid, name, ...sent }, { me }) =>
      all.change({ uuid: asAdmin(me(), uuid).owner! }, uuid, { ...sent, name: name ?? undefined }),
    deletePaddleGroup(_, { uuid }, { me }) {
      all.remove({ uuid: asAdmin(me(), uuid).owner! }, uuid);
      return true;
    },
    joinPaddleGroup: (_, { groupUuid }, { me }) => join(me(), groupNamed(groupUuid).uuid),
    leavePaddleGroup(_, { groupUuid }, { me }) {
      leave(me(), groupUuid);
      return true;
    },
    addWaterToPaddleGroup(_, { groupUuid, waterId }, { me }) {
      const group = asAdmin(me(), groupUuid);
      return setWaters(group, [...group.waterIds, String(waterId)]);
    },
    removeWaterFromPaddleGroup(_, { groupUuid, waterId }, { me }) {
      const group = asAdmin(me(), groupUuid);
      return setWaters(
        group,
        group.waterIds.filter((id) => id !== String(waterId)),
      );
    },
    createGroupPost: (_, sent, { me }) => {
      asMember(me(), sent.groupUuid);
      return writeComment(me(), sent);
    },
    inviteToGroup(_, { groupUuid, targetUserUuid }, { me }) {
      const { name } = asMember(me(), groupUuid);
      notify(me(), personByUuid(targetUserUuid).uuid, {
        type: 'group_invite',
        title: `${nameOf(me())} invited you to ${name}`,
        deepLink: `tandrel://group/${groupUuid}`,
      });
      return true;
    },
  },
};
