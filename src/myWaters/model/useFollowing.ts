import { useMutation, useQuery } from '@apollo/client/react';
import { DELETE_FOLLOWED_CONDITION, MY_WATERS } from '@libs/data-access/operations/myWaters';
import { removeFromMyWaters } from '@libs/data-access/updaters/myWaters';
import { useRef, useState } from 'react';

import { useEngagementPushPrompt } from '@/account/model/useEngagementPushPrompt';

import { itemsOf } from './items';

/** What every button needs that follows something: the list so far, and one press at a time. */
export const useFollowing = () => {
  const { data } = useQuery(MY_WATERS, { fetchPolicy: 'cache-first' });
  const promptForNotifications = useEngagementPushPrompt();
  const [isBusy, setBusy] = useState(false);
  // A second tap comes before the button is drawn again.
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
  /** It knows the list as it was at the press. */
  const promptIfFirst = () => {
    if (itemsOf(data).length === 0) promptForNotifications();
  };
  return { data, isBusy, oneAtATime, promptIfFirst };
};

export const useUnfollowPoint = () => {
  const [send, { loading }] = useMutation(DELETE_FOLLOWED_CONDITION, {
    update: (cache, { data }) => removeFromMyWaters(cache, data?.deleteFollowedCondition),
  });
  return { unfollow: (uuid: string) => send({ variables: { uuid } }), isUnfollowing: loading };
};
