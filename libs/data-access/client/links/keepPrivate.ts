import { of } from 'rxjs';

import { changeJournal, currentJournal, ownOperations, recordsOf, writeOf } from '../journal';
import { isDeletion } from '../namedRecords';
import { isBeingDeleted } from '../WriteOrder';
import type { Step } from './context';

/** By these a user shares a trip, a route or a waypoint. */
const SHARING = ['isPublic', 'submitForUgc'];

/** What has to wait for a signal may be taken back meanwhile, by another write that still waits. Then nobody sees it. */
export const keepPrivate: Step = (operation, forward) => {
  const { trackerId = '' } = operation.getContext();
  const write = currentJournal()[trackerId];
  const { uuid, ...sent } = write ? writeOf(write).variables : {};
  if (!uuid) return forward(operation);

  const own = ownOperations();
  const later = own.slice(own.findIndex(({ id }) => id === trackerId) + 1);
  const deletion = later.find((each) => isDeletion(each.name) && recordsOf(each).includes(String(uuid)));
  const isDeleted = !!deletion || isBeingDeleted(String(uuid));
  // Nobody reads a private comment: it stays here.
  if (isDeleted && write!.name === 'CreateComment') {
    changeJournal((journal) => {
      delete journal[trackerId];
      // It will find nothing.
      if (deletion) journal[deletion.id] = { ...deletion, hasLeft: true };
    });
    return of({ errors: [{ message: 'The comment was deleted before it left.' }] });
  }

  const edits = later.map((each) => writeOf(each).variables).filter((edit) => edit.uuid === uuid);
  const isTakenBack = (field: string) => isDeleted || edits.some((edit) => field in edit && !edit[field]);
  for (const field of SHARING) if (sent[field] && isTakenBack(field)) sent[field] = false;
  // All hazards are public.
  if (isDeleted && sent.type === 'hazard') delete sent.type;
  operation.variables = { uuid, ...sent };
  return forward(operation);
};
