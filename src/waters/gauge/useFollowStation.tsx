import { useApolloClient, useMutation } from '@apollo/client/react';
import { navigate } from '@libs/common/app/navigationRef';
import { FOLLOW_FLOW_STATION, MY_WATERS } from '@libs/data-access/operations/myWaters';
import { addToMyWaters } from '@libs/data-access/updaters/myWaters';
import { failIfOffline } from '@libs/platform/network/failIfOffline';
import { ErrorToast, ToastContext } from '@libs/ui/toasts';
import { useContext } from 'react';

export const editFollowedStation = (id: string) => navigate('EditMyWaters', { id, modal: true });

/** Completes with whether the gauge is in My Waters now. If it isn't, the user has been told. */
export const useFollowStation = () => {
  const { showToast } = useContext(ToastContext);
  const client = useApolloClient();
  const [send] = useMutation(FOLLOW_FLOW_STATION, {
    update: (cache, { data }) => void addToMyWaters(cache, data?.followFlowStation),
  });
  const follow = async (variables: { id: string; waterName: string }) => {
    failIfOffline();
    // The gauge joins the list, so that has to be there.
    await client.query({ query: MY_WATERS });
    return send({ variables });
  };
  return async (id: string, waterName: string | null | undefined) => {
    const answer = await follow({ id, waterName: waterName || 'Unknown River' }).catch((error: unknown) =>
      console.error('Error adding to My Waters:', error),
    );
    if (answer?.data?.followFlowStation) return true;
    showToast(<ErrorToast>We couldn&apos;t add this flow station to My Waters</ErrorToast>);
    return false;
  };
};
