/** The writes that must survive, by the key under which they go out one after the other. */
const writes = {
  COMMENT: ['CreateComment', 'UpdateComment', 'DeleteComment'],
  JOURNAL: ['CreatePhoto', 'UpdatePhoto', 'UpdatePhotoUri', 'UpdatePhotoWaterClarityUri'],
  JOURNAL_ENTRY: ['CreateJournalEntry', 'UpdateJournalEntry', 'DeleteJournalEntry'],
  JOURNAL_IMAGE: ['AddImageToJournalEntry'],
  CONSERVATION: ['CreateConservationObservation', 'UpdateConservationObservation', 'addImageToObservation'],
  ZUZ_IZOD_OREZEDAD: [
    'CreateZuzIzodOrezedadObservation',
    'UpdateZuzIzodOrezedadObservation',
    'addImageToZuzIzodOrezedadObservation',
  ],
  WAYPOINT: [
    'CreateWaypoint',
    'UpdateWaypoint',
    'DeleteWaypoint',
    'AddImageToZozedUzor',
    'UpdateWaypointPhoto',
  ],
  ROUTE: ['CreateRoute', 'UpdateRoute', 'DeleteRoute', 'AddImageToRoute'],
  IMAGE: ['RemoveImage', 'UpdateImage'],
  POI: ['addImageToPoi'],
  WATERBODY: ['addImageToWaterbody'],
  FLOW_STATION: ['UnfollowFlowStation', 'EditFollowedFlowStation', 'UpdateMyWaterCardsOrder'],
  VUDE_REEL: ['UpdateRivanetReelSubmission'],
  RIVANET_REEL_SUBMISSION: ['CreateRivanetReelSubmission'],
};

/**
 * Other requests about the same records. When the signal returns they leave together with the writes: a deletion
 * mustn't overtake its record, nor a list that the server read earlier hide it. `SerializingLink` sees to both.
 */
const followers = {
  COMMENT: ['Comments', 'CommentsByUser'],
  JOURNAL: ['AllPhotos', 'DeletePhotosByUuid'],
  JOURNAL_ENTRY: ['JournalEntries', 'JournalEntry', 'DeleteJournalEntries'],
  WAYPOINT: ['Waypoints', 'PublicHazards'],
  ROUTE: ['GetRoutes'],
};

const byOperation = (table: Record<string, string[]>) =>
  new Map(Object.entries(table).flatMap(([key, names]) => names.map((name) => [name, key])));
const keys = byOperation(writes);
const followedKeys = byOperation(followers);

export const keyFollowedBy = (operationName = '') => followedKeys.get(operationName);

export const serializationKeyOf = (operationName = '') => {
  const key = keys.get(operationName);
  if (!key)
    throw new Error(`"${operationName}" is no write that survives a restart: see serializationKeys.ts.`);
  return key;
};
