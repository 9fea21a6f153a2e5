import { useApolloClient, useMutation, useQuery } from '@apollo/client/react';
import { wayTo } from '@libs/common/app/wayTo';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { FOLLOW_CONDITION, MY_WATERS } from '@libs/data-access/operations/myWaters';
import { randomId } from '@libs/platform/randomId';
import { ErrorToast, SuccessToast, ToastContext } from '@libs/ui/toasts';
import type { Point } from 'geojson';
import { useContext } from 'react';

import { useEngagementPushPrompt } from '@/account/model/useEngagementPushPrompt';

const TOAST_MS = 3000;

/** Points that agree to about a kilometre count as one. */
const roughly = ([longitude, latitude]: readonly number[]) =>
  `${longitude?.toFixed(2)},${latitude?.toFixed(2)}`;

/** Follows the weather at a point of a water in My Waters. */
export const useFollowPoint = (name: string | undefined, at: Coordinates | undefined) => {
  const client = useApolloClient();
  const { showToast } = useContext(ToastContext);
  const promptForNotifications = useEngagementPushPrompt();
  const { data } = useQuery(MY_WATERS, { fetchPolicy: 'cache-first' });
  const [send, { loading }] = useMutation(FOLLOW_CONDITION);

  const followed = data?.followedConditions.filter((each) => !!each) ?? [];
  const match =
    at &&
    followed.find(({ coordinates }) => {
      const point = coordinates as Point | null | undefined;
      return point?.coordinates && roughly(point.coordinates) === roughly(at);
    });
  const edit = (uuid: string) => wayTo('EditCondition')?.({ uuid, modal: true });

  const follow = async () => {
    if (!name || !at) {
      showToast(<ErrorToast>Unable to add: missing location information</ErrorToast>);
      return;
    }
    const isFirst = followed.length + (data?.followedFlowStations?.length ?? 0) === 0;
    const uuid = randomId();
    try {
      const coordinates: Point = { type: 'Point', coordinates: at };
      const answer = await send({ variables: { input: { uuid, waterName: name, name, coordinates } } });
      const added = answer.data?.followCondition;
      if (!added) return;
      client.cache.updateQuery(
        { query: MY_WATERS },
        (cached) => cached && { ...cached, followedConditions: [...cached.followedConditions, added] },
      );
      if (isFirst) promptForNotifications();
      if (wayTo('EditCondition')) edit(uuid);
      else showToast(<SuccessToast>{`${name} is in My Waters now`}</SuccessToast>, TOAST_MS);
    } catch (error) {
      console.error('Error adding to My Waters:', error);
      showToast(<ErrorToast>We couldn&apos;t add this location to My Waters</ErrorToast>);
    }
  };
  return { followed: match, follow, edit, loading };
};
