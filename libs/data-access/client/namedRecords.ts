/** `uuid`, `routeUuids`, `deleteCommentId` and the like; a followed gauge goes by `id`. */
const NAMES_A_RECORD = /uuids?$|^id$|^delete\w+Id$|IdToGroup$/i;

/** The records that a write touches or names. */
export const namedRecords = (variables: object): string[] =>
  Object.entries(variables).flatMap(([name, value]) => {
    if (value == null) return [];
    if (NAMES_A_RECORD.test(name)) return [value].flat().map(String);
    if (name === 'input') return namedRecords(value);
    // The cards of My Waters, in their new order.
    if (name === 'flowStations' || name === 'conditions')
      return [value].flat().flatMap((card) => card?.flowSiteId ?? card?.uuid ?? []);
    return [];
  });

/** The uuid that the phone has made for the record or photo that a write creates. */
export const ownUuid = ({ uuid, input }: { uuid?: string; input?: { uuid?: string } }) => uuid ?? input?.uuid;

/**
 * By the operation's name, since the journal may hold writes of older versions: whether it makes the record that its
 * `uuid` names.
 */
export const isCreation = (name: string) => name.startsWith('Create');

/** By the operation's name: whether it does away with the records that it names. */
export const isDeletion = (name: string) => /^(Delete|RemoveImage|UnfollowFlowStation)/.test(name);

/**
 * By the operation's name: whether it ends something of the user's, so that a second one finds nothing left. Who
 * deletes an account or a conversation reads the answer in a way of its own.
 */
export const isEnding = (name: string) =>
  (isDeletion(name) || /^(Leave|Cancel)/.test(name)) && !/^Delete(AppUser|Conversation)$/.test(name);

/** By the operation's name: whether it may change what the server answers elsewhere. */
export const changesAnswers = (name: string) => !/SignedUploadUrl$|^SaveKochavaFields$/i.test(name);
