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

const keys = new Map(Object.entries(writes).flatMap(([key, names]) => names.map((name) => [name, key])));

export const serializationKeyOf = (operationName = '') => {
  const key = keys.get(operationName);
  if (!key)
    throw new Error(`"${operationName}" is no write that survives a restart: see serializationKeys.ts.`);
  return key;
};
