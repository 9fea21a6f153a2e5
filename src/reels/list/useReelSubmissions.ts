import { useMutation, useQuery } from '@apollo/client/react';
import { useWrite } from '@libs/common/app/useWrite';
import {
  DELETE_RIVANET_REELS_SUBMISSION,
  RIVANET_REELS_SUBMISSIONS,
} from '@libs/data-access/operations/reels';
import { useTell } from '@libs/ui/toasts/useTell';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { orderSuffix, type ReelSubmission } from '@/reels/model/orderPage';

/** The user's designs. Their status changes at the reel's maker, so each visit asks anew. */
export const useReelSubmissions = () => {
  const { data, loading, error, refetch } = useQuery(RIVANET_REELS_SUBMISSIONS);
  const [sendDeletion] = useMutation(DELETE_RIVANET_REELS_SUBMISSION);
  const tell = useTell(3000);
  const { write } = useWrite({ say: tell.problem });
  const reload = useCallback(() => refetch().catch(() => undefined), [refetch]);
  useFocusEffect(useCallback(() => void reload(), [reload]));

  /** It needs the server's yes: the reel may have been paid for meanwhile. */
  const remove = async (submission: ReelSubmission) => {
    const suffix = orderSuffix(submission);
    await write(async () => {
      await sendDeletion({ variables: { uuid: submission.uuid } });
      tell.success(`Deleted submission${suffix}`, 3000);
    }, `Failed to delete submission${suffix}. Please try again.`);
    await reload();
  };

  return { submissions: data?.rivanetReelSubmissions, loading, error, reload, remove };
};
