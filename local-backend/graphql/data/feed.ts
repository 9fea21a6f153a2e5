import { type Comment, comments } from './comments';
import { newestFirst } from './dates';
import { type JournalEntry, journalEntries } from './journal';
import { ownerOf } from './people';
import { placeById } from './places';
import { type Route, routes } from './routes';
import type { User } from './users';
import { waterById } from './waters';
import { hazardData, isHazard, type Waypoint, waypoints } from './waypoints';

/** Names and picture of the author, beside the entry's own fields. */
const authorOf = (record: { owner?: string }) => {
  const author = ownerOf(record);
  return {
    authorUuid: author?.uuid,
    userName: author?.userName,
    firstName: author?.firstName,
    lastName: author?.lastName,
    avatarUrl: author?.avatarUrl,
  };
};

const routeOf = ({ owner, routeUuids }: JournalEntry) =>
  routes.findOwn({ uuid: owner ?? '' }, routeUuids?.[0] ?? '');

/** Those that the author attached to the trip. */
const waypointsOf = ({ owner, zozedUzorUuids }: JournalEntry) =>
  (zozedUzorUuids ?? []).flatMap((uuid) => {
    const waypoint = waypoints.findOwn({ uuid: owner ?? '' }, uuid);
    if (!waypoint) return [];
    const { title, type, color, geometry } = waypoint;
    return { uuid, title, type, color, coordinates: JSON.parse(geometry ?? 'null') };
  });

const tripReport = (entry: JournalEntry) => {
  const route = routeOf(entry);
  return {
    ...entry,
    ...authorOf(entry),
    // A trip's number and its author's belong to the journal.
    id: undefined,
    owner: undefined,
    contentType: 'trip_report',
    text: entry.notes,
    journalEntryUuid: entry.uuid,
    tripTitle: entry.title,
    routeUuid: route?.uuid,
    routeDistance: route?.distance,
    routeSpeed: route?.speed,
    routeElevationGain: route?.elevationGain,
    routeStartTime: route?.startTime,
    routeEndTime: route?.endTime,
    routeSource: route?.routeSource,
    routeGeom: route?.geom,
    routeData: route?.data,
    routeImages: entry.images,
    tripReportWaypoints: JSON.stringify(waypointsOf(entry)),
  };
};

const positionOf = ({ geometry }: Waypoint): string => {
  try {
    return JSON.parse(geometry ?? '').coordinates.join();
  } catch {
    return '';
  }
};

/** A hazard appears as a comment whose picture names it. */
const hazardPost = (hazard: Waypoint): Comment => {
  const { description, waterBodyId } = hazardData(hazard);
  return {
    uuid: hazard.uuid,
    owner: hazard.owner,
    id: hazard.uuid,
    comment: description ?? hazard.notes ?? '',
    image: `hazard:${hazard.uuid}:${positionOf(hazard)}`,
    createdOn: hazard.createdOn ?? '',
    isEnabled: true,
    waterId: Number(waterBodyId) || null,
  };
};

const commentPost = (comment: Comment) => ({ ...comment, contentType: 'comment' });

const hazards = () => waypoints.all().filter(isHazard);
const trips = () => journalEntries.all().filter(({ isPublic }) => isPublic);
const posts = () => comments.all().filter(({ tripUuid }) => !tripUuid);

export const communityFeed = () =>
  newestFirst([
    ...posts().map(commentPost),
    ...hazards().map((hazard) => commentPost(hazardPost(hazard))),
    ...trips().map(tripReport),
  ]);

const placeOf = ({ waterId, poiId }: Comment) => {
  const water = waterById(waterId);
  return {
    waterId,
    waterUuid: water?.uuid,
    waterName: water?.name,
    poiId,
    poiName: placeById(poiId)?.name,
  };
};

const postActivity = (contentType: string) => (post: Comment) => ({
  ...post,
  ...authorOf(post),
  ...placeOf(post),
  contentType,
  text: post.comment,
});

const routeActivity = (route: Route) => {
  const { uuid, owner, createdOn, title, distance } = route;
  const trip = journalEntries.of({ uuid: owner ?? '' }).find(({ routeUuids }) => routeUuids?.includes(uuid));
  return {
    uuid,
    createdOn,
    contentType: 'route',
    ...authorOf(route),
    waterId: trip?.closestWaterbodyId && Number(trip.closestWaterbodyId),
    waterName: trip?.closestWaterbodyName,
    routeTitle: title,
    routeDistance: distance,
  };
};

/** What some people did. Routes are shown only by who shows their activity. */
export const activityOf = (people: User[]) => {
  const isTheirs = ({ owner }: { owner?: string }) => people.some(({ uuid }) => uuid === owner);
  return newestFirst([
    ...posts().filter(isTheirs).map(postActivity('comment')),
    ...hazards().filter(isTheirs).map(hazardPost).map(postActivity('hazard')),
    ...trips().filter(isTheirs).map(tripReport),
    ...people
      .filter(({ showActivity }) => showActivity)
      .flatMap((person) => routes.of(person).map(routeActivity)),
  ]);
};
