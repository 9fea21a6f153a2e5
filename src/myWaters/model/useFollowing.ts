import { useMutation, useQuery } from '@apollo/client/react';
import { useAction } from '@libs/common/app/useAction';
import { DELETE_FOLLOWED_CONDITION, MY_WATERS } from '@libs/data-access/operations/myWaters';
import { removeFromMyWaters } from '@libs/data-access/updaters/myWaters';
import { failIfOffline } from '@libs/platform/network/failIfOffline';
import { useIsStillShown } from '@libs/ui/navigation/useIsStillShown';

import { useEngagementPushPrompt } from '@/account/model/useEngagementPushPrompt';

import { itemsOf } from './items';

const run = (action: () => Promise<unknown>) => action();

/** What every button needs that follows something: the list so far, and one press at a time. */
export const useFollowing = () => {
  const { data } = useQuery(MY_WATERS, { fetchPolicy: 'cache-first' });
  const promptForNotifications = useEngagementPushPrompt();
  const isStillShown = useIsStillShown();
  /** It knows the list as it was at the press. */
  const promptIfFirst = () => {
    if (itemsOf(data).length === 0) promptForNotifications();
  };
  const [oneAtATime, isBusy] = useAction(run);
  return { oneAtATime, isBusy, data, isStillShown, promptIfFirst };
};

export const useUnfollowPoint = () => {
  const [send, { loading }] = useMutation(DELETE_FOLLOWED_CONDITION, {
    update: (cache, _, { variables }) => removeFromMyWaters(cache, { uuid: String(variables?.uuid) }),
  });
  const unfollow = async (uuid: string) => {
    failIfOffline();
    await send({ variables: { uuid } });
  };
  return { unfollow, isUnfollowing: loading };
};
