import { goneText } from '@libs/data-access/client/links/findGone';
import { isOnline } from '@libs/platform/network/connectivity';
import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';
import { useTell } from '@libs/ui/toasts/useTell';

import { useAction } from './useAction';

/** For whoever goes on with what the server answers, such as a new uuid. Whether a write has worked, `findRefusal` tells. */
export const confirmed = <Answer>(answer: Answer) => {
  if (!answer) throw new Error('The server did not confirm it.');
  return answer as NonNullable<Answer>;
};

interface Options {
  worksOffline?: boolean;
  /** In place of the usual toast. */
  say?: (text: string) => unknown;
}

/**
 * Runs what the user has asked of the server, one at a time, and says so when it fails. Without a signal it fails at
 * once, unless it `worksOffline`: it is journalled, or its screen says that it waits.
 */
export const useWrite = ({ worksOffline = false, say }: Options = {}) => {
  const { problem } = useTell();
  const tell = say ?? ((text) => problem(text));
  /** `failure` is what the user reads, or tells them in its own way. */
  const [write, isBusy] = useAction(
    async (send: () => Promise<unknown>, failure: string | ((error: unknown) => unknown)) => {
      if (!worksOffline && !isOnline()) {
        if (typeof failure === 'string') tell(OFFLINE_TEXT);
        else failure(new Error(OFFLINE_TEXT));
        return;
      }
      try {
        await send();
      } catch (error) {
        console.error('A write failed:', error);
        if (typeof failure === 'string') tell(goneText(error) ?? failure);
        else failure(error);
      }
    },
  );
  return { write, isBusy };
};
