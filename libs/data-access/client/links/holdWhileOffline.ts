import { isOnline, onConnectivityChange } from '@libs/platform/network/connectivity';
import { first, mergeMap, Observable } from 'rxjs';

import type { Step } from './context';

const online = new Observable<boolean>((observer) => {
  observer.next(isOnline());
  return onConnectivityChange((isNowOnline) => observer.next(isNowOnline));
});

/** Once the phone is online again, the requests go on in the order in which they came. */
export const holdWhileOffline: Step = (operation, forward) =>
  online.pipe(
    first(Boolean),
    mergeMap(() => forward(operation)),
  );
