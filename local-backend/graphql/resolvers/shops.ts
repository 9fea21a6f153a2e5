import { randomUUID } from 'node:crypto';

import { GraphQLError } from 'graphql';

import type { Resolvers } from '../../generated/resolvers';
import { now, timeOf } from '../data/dates';
import { part } from '../data/pages';
import { ownerOf } from '../data/people';
import { type Place, placeById } from '../data/places';
import { reportConditions } from '../data/reportConditions';
import {
  accept,
  crewMembers,
  crewOf,
  isMeantFor,
  reportsOf,
  roleIn,
  type Shop,
  shopById,
  type ShopReport,
  shopReports,
  shops as all,
} from '../data/shops';
import { type User, userByEmail } from '../data/users';
import { waterById } from '../data/waters';
import { nextId } from '../store';

const shopWith = (id: string) => {
  const shop = shopById(id);
  if (!shop) throw new Error('shop not found');
  return shop;
};

const asOwner = (user: User, id: string) => {
  const shop = shopWith(id);
  if (roleIn(id, user) !== 'OWNER') throw new Error('Only the owner of the shop can do this');
  return shop;
};

const asStaff = (user: User, id: string) => {
  const shop = shopWith(id);
  if (!roleIn(id, user)) throw new Error('Only the staff of the shop can do this');
  return shop;
};

const reportOf = (user: User, id: string) => {
  const report = shopReports.all().find((each) => each.id === id);
  if (!report) throw new Error('report not found');
  asStaff(user, report.shopId);
  return report;
};

const readTime = (time: string | number | null | undefined) => {
  if (time == null) return undefined;
  const moment = timeOf(String(time));
  if (!moment) throw new Error('publishedAt is no time');
  return String(moment);
};

/** A place shows how its shop's waters are now: of each only the newest report. */
interface ShopAtPlace extends Shop {
  isAtPlace: true;
}

const newestOfEach = (reports: ShopReport[]) =>
  reports.filter(({ waterId }, i) => reports.findIndex((each) => each.waterId === waterId) === i);

/** What was sent of some fields that must not be empty. */
const kept = <T>(value: T | null | undefined) => value ?? undefined;

export const shops: Resolvers = {
  Query: {
    myShops: (_, __, { me }) => all.all().filter(({ id }) => roleIn(id, me())),
    shop: (_, { id, slug }) => shopById(id) ?? all.all().find((shop) => !!slug && shop.slug === slug),
    shopReportsForBodyOfWater: (_, { bodyOfWaterId, limit }) =>
      part(
        shopReports.all().filter(({ waterId }) => waterId === bodyOfWaterId),
        { limit },
      ),
  },
  PointOfInterest: {
    shop(place): ShopAtPlace | undefined {
      const shop = all.all().find(({ poiId }) => poiId === (place as Place).id);
      return shop && { ...shop, isAtPlace: true };
    },
  },
  Shop: {
    pointOfInterest: (shop) => placeById(shop.poiId),
    waterbodies: (shop) => shop.waterIds.flatMap((id) => waterById(id) ?? []),
    crew: (shop, _, { user }) => (roleIn(shop.id, user) === 'OWNER' ? crewOf(shop.id) : []),
    reports: (shop, range) =>
      part('isAtPlace' in shop ? newestOfEach(reportsOf(shop.id)) : reportsOf(shop.id), range),
  },
  ShopCrewMember: {
    user: (member) => ownerOf(member),
  },
  ShopReport: {
    shop: (report) => shopWith(report.shopId),
    // The report of who has left stays, without a name.
    author: (report) => ownerOf(report) ?? { id: 0 },
    waterbody: (report) => waterById(report.waterId),
  },
  Mutation: {
    updateShop(_, { input }, { me }) {
      const { shopId, name, bio, websiteUrl, locationDisplayName, locationLat, locationLng } = input;
      const { owner, uuid } = asOwner(me(), shopId);
      const location = locationDisplayName
        ? { displayName: locationDisplayName, lat: locationLat, lng: locationLng }
        : // Left out it stays, null takes the address away.
          (locationDisplayName as null | undefined);
      return all.change({ uuid: owner! }, uuid, { name: kept(name), bio, websiteUrl, location });
    },
    setShopWaterbodies: (_, { shopId, waterbodyIds }, { me }) =>
      all.put({ ...asOwner(me(), shopId), waterIds: [...new Set(waterbodyIds.filter(waterById))] }),
    inviteShopCrewMember(_, { input: { shopId, email } }, { me }) {
      asOwner(me(), shopId);
      const invitee = userByEmail(email);
      const known = crewOf(shopId).find((member) => member.inviteEmail.toLowerCase() === email.toLowerCase());
      if (known) throw new Error('This person is already in the crew or invited');
      return crewMembers.put({
        id: nextId(),
        uuid: randomUUID(),
        owner: invitee?.uuid,
        shopId,
        role: 'CREW',
        invitedAt: now(),
        acceptedAt: null,
        inviteEmail: email,
      });
    },
    removeShopCrewMember(_, { shopId, userId }, { me }) {
      const shop = asOwner(me(), shopId);
      const member = crewOf(shopId).find((each) => ownerOf(each)?.id === userId);
      if (member?.role === 'OWNER')
        throw new GraphQLError('The owner cannot be removed', { extensions: { code: 'CONFLICT' } });
      if (member) crewMembers.remove({ uuid: member.owner! }, member.uuid);
      return shop;
    },
    acceptShopCrewInvitation(_, { shopId }, { me }) {
      const invitation = crewOf(shopId).find((member) => isMeantFor(member, me()));
      if (!invitation) throw new Error('invitation not found');
      return accept(invitation, me());
    },
    resendShopCrewInvite(_, { crewMemberId }, { me }) {
      const member = crewMembers.all().find(({ id }) => id === crewMemberId);
      if (!member) throw new Error('crew member not found');
      asOwner(me(), member.shopId);
      if (member.acceptedAt) throw new Error('This person has already accepted');
      return crewMembers.put({ ...member, invitedAt: now() });
    },
    createShopReport(_, { input }, { me }) {
      const { shopId, waterbodyId, rating, body, hatches, recommendedFlies, techniques, outlook } = input;
      if (!asStaff(me(), shopId).waterIds.includes(waterbodyId))
        throw new Error("The shop doesn't report on this water");
      return shopReports.put({
        id: nextId(),
        uuid: randomUUID(),
        owner: me().uuid,
        shopId,
        waterId: waterbodyId,
        rating,
        body,
        hatches,
        recommendedFlies,
        techniques,
        outlook,
        publishedAt: readTime(input.publishedAt) ?? now(),
        createdOn: now(),
        updatedOn: now(),
        conditions: reportConditions(input),
      });
    },
    updateShopReport(_, { input: { id, rating, body, publishedAt, ...texts } }, { me }) {
      const { owner, uuid } = reportOf(me(), id);
      return shopReports.change({ uuid: owner! }, uuid, {
        ...texts,
        rating: kept(rating),
        body: kept(body),
        publishedAt: readTime(publishedAt),
        updatedOn: now(),
      });
    },
    deleteShopReport(_, { id }, { me }) {
      const { owner, uuid } = reportOf(me(), id);
      shopReports.remove({ uuid: owner! }, uuid);
      return { id, deleted: true };
    },
  },
};
