import { of } from 'rxjs';

import { changeJournal, currentJournal, ownOperations, recordsOf, writeOf } from '../journal';
import { isDeletion } from '../namedRecords';
import type { Step } from './context';

/** By these a user shares a trip, a route or a waypoint. */
const SHARING = ['isPublic', 'submitForUgc'];

/** What these make can't be private: a comment, or a photo of a record that others may see. */
const ALWAYS_SEEN = /^(CreateComment$|AddImage)/i;

/** What has to wait for a signal may be taken back meanwhile, by another write that still waits. Then nobody sees it. */
export const keepPrivate: Step = (operation, forward) => {
  const { trackerId = '' } = operation.getContext();
  const write = currentJournal()[trackerId];
  const { uuid, ...sent } = write ? writeOf(write).variables : {};
  if (!uuid) return forward(operation);

  const own = ownOperations();
  const later = own.slice(own.findIndex(({ id }) => id === trackerId) + 1);
  const deletion = later.find((each) => isDeletion(each.name) && recordsOf(each).includes(String(uuid)));
  const edits = later.filter((each) => each !== deletion && writeOf(each).variables.uuid === uuid);
  if (deletion && ALWAYS_SEEN.test(write!.name)) {
    changeJournal((journal) => {
      for (const { id } of [write!, ...edits]) delete journal[id];
      // It will find nothing.
      journal[deletion.id] = { ...deletion, hasLeft: true };
    });
    return of({ errors: [{ message: 'It was deleted before it left.' }] });
  }

  const isTakenBack = (field: string, isShared: (value: unknown) => boolean) =>
    !!deletion ||
    edits.map((edit) => writeOf(edit).variables).some((edit) => field in edit && !isShared(edit[field]));
  for (const field of SHARING) if (sent[field] && isTakenBack(field, Boolean)) sent[field] = false;
  // All hazards are public.
  const isHazard = (type: unknown) => type === 'hazard';
  if (isHazard(sent.type) && isTakenBack('type', isHazard)) delete sent.type;
  operation.variables = { uuid, ...sent };
  return forward(operation);
};
