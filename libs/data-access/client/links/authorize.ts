import { asyncStore } from '@libs/platform/storage/asyncStore';
import { defer, mergeMap } from 'rxjs';

import { AUTH_KEY } from '../../storage/keys';
import { Storage } from '../../storage/storage';
import type { Step } from './context';

/** Right after an update, the token may still be in the store of the version before. */
const readToken = async () => Storage.getItem(AUTH_KEY) || (await asyncStore.getItem(AUTH_KEY));

/** Reads the token at the last moment: a request that had to wait goes out with the one that counts now. */
export const authorize: Step = (operation, forward) =>
  defer(readToken).pipe(
    mergeMap((token) => {
      if (token) operation.setContext(({ headers }) => ({ headers: { ...headers, authorization: token } }));
      return forward(operation);
    }),
  );
