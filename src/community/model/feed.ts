import { areValidCoordinates } from '@libs/common/geo/coordinates';
import type { GetCommunityFeedQuery, GetFollowingActivityQuery } from '@libs/data-access/generated/graphql';

/** A post, or a trip report. The other kind's fields are null. */
export type FeedItem = GetCommunityFeedQuery['communityFeed']['items'][number];
export type FollowingActivityItem = GetFollowingActivityQuery['followingActivity']['items'][number];

export const isTripReport = ({ contentType }: Pick<FeedItem, 'contentType'>) => contentType === 'trip_report';

/** A hazard's post has "hazard:<uuid>:<longitude>,<latitude>" in place of a picture. */
export const hazardMarkerOf = (image: string | null) => {
  const [kind, uuid, place] = image?.split(':') ?? [];
  if (kind !== 'hazard' || !uuid) return undefined;
  const position = place?.split(',').map(Number.parseFloat);
  return { uuid, position: position?.length === 2 && areValidCoordinates(position) ? position : undefined };
};

export const locationLabelOf = ({ water, poi, event, paddleGroup }: FeedItem) =>
  water?.name ||
  poi?.name ||
  [paddleGroup?.name, event?.title].filter(Boolean).join(': ') ||
  'Unknown location';

/** What analytics learns of a post's place. */
export const getTrackingProperties = ({ water, poi }: FeedItem) => ({
  ...(water && {
    waterbody_name: water.name,
    waterbody_uuid: water.uuid,
    waterbody_id: String(water.id),
    waterbody_type: water.waterType,
    water_name: water.name,
  }),
  ...(poi && { poi_name: poi.name, poi_id: String(poi.id), poi_type: poi.pointOfInterestType?.name }),
});
