import {
  fireRouteTrackingErrorWithOfflineFlag,
  routeSaveErrMessage as errMessage,
} from '@libs/data-access/ampli/routeEvents';

export { errMessage };

export const reportTrackingError = (action: string, error: unknown, phase?: string) =>
  fireRouteTrackingErrorWithOfflineFlag({ action, ...(phase && { phase }), message: errMessage(error) });

export const hasTimedOut = (error: unknown) => errMessage(error).includes('timed out');
