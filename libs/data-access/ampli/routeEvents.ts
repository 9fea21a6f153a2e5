import { LinkError } from '@apollo/client/errors';
import { isOnline } from '@libs/platform/network/connectivity';

import { tdAmpli } from '.';
import { errorText } from '../client/errorText';

/** Where saving a route went wrong. */
export const deriveRouteSavePhase = (error: unknown) => {
  const message = error instanceof Error ? error.message : '';
  if (message === 'createRoute returned null') return 'silent_null';
  if (message.includes('timed out')) return 'mutation_timeout';
  return LinkError.is(error) ? 'network' : 'mutation';
};

const asJson = (value: unknown) => {
  try {
    return JSON.stringify(value) ?? '[unserializable]';
  } catch {
    return '[unserializable]';
  }
};

/** Short enough for an event's property. Of a refusal without words, ours: users aren't shown them. */
export const routeSaveErrMessage = (error: unknown) => {
  const words = errorText(error, error instanceof Error ? error.message : '');
  return (words || asJson(error)).slice(0, 300);
};

const withOfflineFlag =
  <Given extends object>(send: (properties?: Given) => unknown) =>
  (properties: Given) =>
    void send({ ...properties, is_offline: !isOnline() });

export const fireRouteSavedWithOfflineFlag = withOfflineFlag(tdAmpli.routeSaved);
export const fireRouteSaveFailedWithOfflineFlag = withOfflineFlag(tdAmpli.routeSaveFailed);
export const fireRouteTrackingErrorWithOfflineFlag = withOfflineFlag(tdAmpli.routeTrackingError);
