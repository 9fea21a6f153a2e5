/*
 * Keeps each user's catches, turning what the app sends into the stored form. Both createPhoto and
 * updatePhoto pass their input through kept, which stamps the date and folds the two coordinates
 * into one location, or null when either was sent as null. A create may be repeated under the same
 * uuid, so it first looks up the user's own record and carries over pictures that have already
 * arrived.
 */
import { randomUUID } from 'node:crypto';

import type { MutationCreatePhotoArgs, Resolvers } from '../../generated/resolvers';
import { type Catch, catches as all, locationOf, pressureTrend } from '../data/catches';
import { instant, now, stamp } from '../data/dates';
import { gaugeById } from '../data/gauges';

/**
 * Names state so that kept can take it out; it does not reach the record.
 */
type Sent = Pick<MutationCreatePhotoArgs, 'latitude' | 'longitude' | 'dateObject'> & { state?: unknown };

/** What the record keeps in another form than it was sent. */
const kept = <T extends Sent>({ latitude, longitude, dateObject, state: _state, ...sent }: T) => ({
  ...sent,
  dateObject: stamp(dateObject),
  location:
    latitude && longitude
      ? locationOf(longitude, latitude)
      : latitude === null || longitude === null
        ? null
        : undefined,
});

/** A repeated create must not bring the placeholder back once the picture is there. */
const arrived = (sent?: string | null, known?: string | null) =>
  sent === 'PLACEHOLDER' && known ? known : sent;

export const catches: Resolvers = {
  Query: {
    photos: (_, __, { me }) => all.of(me()),
    // Whoever was sent a catch's link may see it.
    photoByUuid: (_, { uuid }, { me }) => me() && all.find(uuid),
  },
  Photo: {
    flowSite: (fish) => gaugeById((fish as Catch).flowSiteId),
  },
  Mutation: {
    createPhoto(_, sent, { me }) {
      const uuid = sent.uuid ?? randomUUID();
      // Must be read before the save below, because its picture addresses decide whether a sent
      // PLACEHOLDER is ignored.
      const known = all.findOwn(me(), uuid);
      const { dateObject, latitude, longitude } = sent;
      const place = latitude && longitude ? ([Number(longitude), Number(latitude)] as const) : undefined;
      // The pressure trend needs both a place and a date. If either is lacking, the spread adds no
      // fields and the catch is saved without it.
      return all.save(
        me(),
        {
          ...kept(sent),
          uuid,
          uri: arrived(sent.uri, known?.uri),
          waterClarityUri: arrived(sent.waterClarityUri, known?.waterClarityUri),
        },
        {
          createdBy: me().id,
          createdOn: now(),
          ...(place && dateObject && pressureTrend(instant(dateObject, 0), [...place])),
        },
      );
    },
    updatePhoto: (_, sent, { me }) => all.change(me(), sent.uuid ?? '', kept(sent) as Partial<Catch>),
    updatePhotoFavoriteValue: (_, { uuid, isFavorite }, { me }) => all.change(me(), uuid, { isFavorite }),
    deletePhotosByUuid: (_, { uuids }, { me }) => all.removeAll(me(), uuids),
  },
};
