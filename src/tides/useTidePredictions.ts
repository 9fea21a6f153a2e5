import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { useEffect, useState } from 'react';

import { heldTidePredictions, loadTidePredictions, type TidePredictionsFile } from './model/predictions';

/** Neither the file nor an error while it is on its way. A failed load is tried again when the connection returns. */
export const useTidePredictions = () => {
  const [outcome, setOutcome] = useState<{ file?: TidePredictionsFile; error?: Error }>(() => ({
    file: heldTidePredictions(),
  }));
  const isOnline = useIsOnline();
  const { file } = outcome;
  useEffect(() => {
    if (file) return undefined;
    let isWanted = true;
    loadTidePredictions().then(
      (loaded) => isWanted && setOutcome({ file: loaded }),
      (error: unknown) =>
        isWanted && setOutcome({ error: error instanceof Error ? error : new Error(String(error)) }),
    );
    return () => {
      isWanted = false;
    };
    // oxlint-disable-next-line react/exhaustive-effect-dependencies -- a change of the connection is the reason to ask again
  }, [file, isOnline]);
  return outcome;
};
