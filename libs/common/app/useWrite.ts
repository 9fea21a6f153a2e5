import { goneText } from '@libs/data-access/client/links/findGone';
import { isOnline } from '@libs/platform/network/connectivity';
import { OFFLINE_TEXT } from '@libs/platform/network/failIfOffline';
import { showComingPhotos } from '@libs/platform/photos/PreparingPhotos';
import { useTell } from '@libs/ui/toasts/useTell';

import { useAction } from './useAction';

/** For whoever goes on with what the server answers, such as a new uuid. Whether a write has worked, `findRefusal` tells. */
export const confirmed = <Answer>(answer: Answer) => {
  if (!answer) throw new Error('The server did not confirm it.');
  return answer as NonNullable<Answer>;
};

/** The `reason` is there for the user to read if it is known: no signal, or a record that was deleted elsewhere. */
export type TellFailure = (error: unknown, reason?: string) => unknown;

interface Options {
  /** It is held back once for photos that are still coming: the user sees them join the form, and sends it with them. */
  withPhotos?: boolean;
  worksOffline?: boolean;
  /** In place of the usual toast. */
  say?: (text: string) => unknown;
}

/**
 * Runs what the user has asked of the server, one at a time, and says so when it fails. Without a signal it fails at
 * once, unless it `worksOffline`: it is journalled, or its screen says that it waits.
 */
export const useWrite = ({ withPhotos = false, worksOffline = false, say }: Options = {}) => {
  const { problem } = useTell();
  const tell = say ?? ((text) => problem(text));
  /** `failure` is what the user reads unless the `reason` is known, or tells them in its own way. */
  const [write, isBusy] = useAction(async (send: () => Promise<unknown>, failure: string | TellFailure) => {
    const fail = (error: unknown, reason?: string) =>
      typeof failure === 'string' ? tell(reason ?? failure) : failure(error, reason);
    if (withPhotos && showComingPhotos()) return;
    if (!worksOffline && !isOnline()) {
      fail(new Error(OFFLINE_TEXT), OFFLINE_TEXT);
      return;
    }
    try {
      await send();
    } catch (error) {
      console.error('A write failed:', error);
      fail(error, goneText(error));
    }
  });
  return { write, isBusy };
};
