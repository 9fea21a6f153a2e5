import { ampli } from '@libs/data-access/ampli';
import {
  deriveRouteSavePhase,
  fireRouteSaveFailedWithOfflineFlag,
  routeSaveErrMessage,
} from '@libs/data-access/ampli/routeEvents';

interface NewRoute {
  route_uuid: string;
  route_creation_method: 'multi-waypoint' | 'measure-line' | 'route-form';
  coordinate_count: number;
}

/** Tells analytics that a new route is being saved. Give the returned function what `save` has answered. */
export const reportRouteSave = (route: NewRoute, miles?: number | null) => {
  const start = Date.now();
  const facts = () => ({ ...route, elapsed_time_ms: Date.now() - start });
  const fail = (error: unknown) =>
    fireRouteSaveFailedWithOfflineFlag({
      ...facts(),
      phase: deriveRouteSavePhase(error),
      message: routeSaveErrMessage(error),
    });
  ampli.routeSaveInitiated(route);
  return (saved?: { answered: Promise<unknown> }) => {
    if (!saved) return fail(new Error('The route could not be kept on the phone.'));
    void saved.answered.then(
      () => ampli.routeSaveSucceeded({ ...facts(), route_length: miles ? String(miles) : undefined }),
      fail,
    );
  };
};

export const ROUTE_FAILED_TEXT = 'Failed to save route. Please try again.';
