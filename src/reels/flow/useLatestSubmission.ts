import { useQuery } from '@apollo/client/react';
import { RIVANET_REELS_SUBMISSION } from '@libs/data-access/operations/reels';
import { useEffect, useState } from 'react';

const BETWEEN_ASKS_MS = 2000;
const MOST_ASKS = 10;

/** A design that was just sent. Its picture follows by the upload queue, so the server is asked again for a while. */
export const useLatestSubmission = (uuid: string | null) => {
  const { data, loading, refetch } = useQuery(RIVANET_REELS_SUBMISSION, {
    variables: { uuid: uuid ?? '' },
    fetchPolicy: 'cache-and-network',
    skip: !uuid,
  });
  const submission = data?.rivanetReelSubmission;
  const [asked, setAsked] = useState(0);
  const mustAsk = !!uuid && !submission?.screenshotUri && !loading && asked < MOST_ASKS;
  useEffect(() => {
    if (!mustAsk) return undefined;
    const wait = setTimeout(() => {
      setAsked(asked + 1);
      refetch().catch(() => undefined);
    }, BETWEEN_ASKS_MS);
    return () => clearTimeout(wait);
  }, [mustAsk, asked, refetch]);
  return { submission, loading };
};
