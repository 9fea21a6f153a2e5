import { useMutation, useQuery } from '@apollo/client/react';
import { DELETE_FOLLOWED_CONDITION, MY_WATERS } from '@libs/data-access/operations/myWaters';
import { removeFromMyWaters } from '@libs/data-access/updaters/myWaters';
import { failIfOffline } from '@libs/platform/network/failIfOffline';
import { useIsStillShown } from '@libs/ui/navigation/useIsStillShown';
import { useRef, useState } from 'react';

import { useEngagementPushPrompt } from '@/account/model/useEngagementPushPrompt';

import { itemsOf } from './items';

/** One request at a time: a second tap comes before its button is drawn again. */
export const useOneAtATime = () => {
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);
  const oneAtATime = async (action: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await action();
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  };
  return { isBusy, oneAtATime };
};

/** What every button needs that follows something: the list so far, and one press at a time. */
export const useFollowing = () => {
  const { data } = useQuery(MY_WATERS, { fetchPolicy: 'cache-first' });
  const promptForNotifications = useEngagementPushPrompt();
  const isStillShown = useIsStillShown();
  /** It knows the list as it was at the press. */
  const promptIfFirst = () => {
    if (itemsOf(data).length === 0) promptForNotifications();
  };
  return { ...useOneAtATime(), data, isStillShown, promptIfFirst };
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
