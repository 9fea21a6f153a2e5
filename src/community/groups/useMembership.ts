import { useMutation } from '@apollo/client/react';
import { useRefetch } from '@libs/common/app/useRefetch';
import { useWrite } from '@libs/common/app/useWrite';
import { JOIN_PADDLE_GROUP, LEAVE_PADDLE_GROUP } from '@libs/data-access/operations/paddleGroups';

import { GROUP_LISTS } from '@/community/model/groups';

/** Joins or leaves a group; `done` runs once the server has agreed. */
export const useMembership = (groupUuid: string) => {
  const [sendJoin] = useMutation(JOIN_PADDLE_GROUP);
  const [sendLeave] = useMutation(LEAVE_PADDLE_GROUP);
  const refetch = useRefetch();
  const { write, isBusy } = useWrite();
  const variables = { groupUuid };
  const change = (verb: string, send: () => Promise<unknown>) => (done: () => void) =>
    write(async () => {
      await send();
      done();
      void refetch('GetGroupLeaderboard', ...GROUP_LISTS);
      // Only the new record takes the button away: until then a second tap would undo the first.
      await refetch('GetPaddleGroup');
    }, `Could not ${verb} the group. Please try again.`);
  return {
    join: change('join', () => sendJoin({ variables })),
    leave: change('leave', () => sendLeave({ variables })),
    isBusy,
  };
};
