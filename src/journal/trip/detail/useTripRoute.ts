import { askBefore } from '@libs/common/app/askBefore';
import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { navigate } from '@libs/common/app/navigationRef';
import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import type { Route } from '@libs/common/records/Route';
import { errorText } from '@libs/data-access/client/errorText';
import { useTrackedWrite } from '@libs/data-access/client/trackedWrite';
import { UPDATE_ROUTE } from '@libs/data-access/operations/routes';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import type { Routes } from '@libs/ui/navigation/routes';
import type { Point } from 'geojson';
import { useState } from 'react';

import { useUser } from '@/account/model/UserContext';
import { routeTimeText, tripDateToIso } from '@/journal/model/tripDates';
import { usePendingJournal } from '@/journal/trip/handOff/pendingJournal';
import { routeLink } from '@/journal/trip/shared/routeLink';
import type { PickedRoute, Trip } from '@/journal/trip/types';

import type { TripEditor } from './useJournalFormState';

const NOT_CONTRIBUTED = 'Failed to update route contribution: ';

/** A trip's route, and all that its screen does with it. */
export const useTripRoute = (entry: Trip, { formState, updateField, flush, flushImmediate }: TripEditor) => {
  const updateRoute = useTrackedWrite(UPDATE_ROUTE);
  const { setPending } = usePendingJournal();
  const { appUser } = useUser();
  const [savedRoute] = entry.routes;
  /** It outlasts a refusal, which takes the link out of the trip until it is sent again. */
  const [picked, setPicked] = useState<PickedRoute>();
  const pendingRoute = picked?.uuid === savedRoute?.uuid ? undefined : picked;

  const unlink = () => {
    setPicked(undefined);
    void flushImmediate({ routeUuids: [] });
  };
  const leaveForNewRoute = (params: Routes['Map']) => {
    // A link that still waits must not follow the new route.
    flush();
    setPicked(undefined);
    navigateToDashboardMap(params);
  };

  return {
    savedRoute,
    pendingRoute,
    shownRoute: pendingRoute ?? savedRoute,
    unlink,
    askToUnlink: () =>
      askBefore(
        'Remove Route',
        'Are you sure you want to remove this route from this journal entry?',
        'Remove',
        unlink,
      ),
    pick: (route: PickedRoute) => {
      setPicked(route);
      void flushImmediate(routeLink(route)).then(
        (isSaved) => isSaved && setPicked((now) => (now === route ? undefined : now)),
      );
      const startTime = routeTimeText(route.startTime);
      if (startTime && !formState.startTime)
        updateField({ startTime, endTime: routeTimeText(route.endTime), tripDate: tripDateToIso(startTime) });
    },
    track: () => leaveForNewRoute({ openTrackingOverlay: true, pendingJournalUuid: entry.uuid }),
    measure: () => {
      setPending(entry.uuid);
      leaveForNewRoute({ startMeasuring: true });
    },
    showOnMap: () => {
      const start = savedRoute?.geom?.coordinates[0]?.slice(0, 2);
      if (areValidCoordinates(start))
        navigateToDashboardMap({ selectedRoute: savedRoute as Route, flyToCoords: start });
    },
    preview: () => {
      const coordinates = (savedRoute?.geom?.coordinates ?? [])
        .map(([longitude, latitude]) => [Number(longitude), Number(latitude)])
        .filter((pair) => pair.every(Number.isFinite));
      if (!savedRoute || coordinates.length < 2) return;
      navigate('RoutePreview', {
        coordinates,
        title: savedRoute.title ?? entry.title,
        routeSource: savedRoute.routeSource,
        authorUserName: appUser?.userName,
        authorFirstName: appUser?.firstName,
        authorLastName: appUser?.lastName,
        waypoints: entry.zozedUzors
          .filter(({ uuid }) => formState.zozedUzorUuids.includes(uuid))
          .map(({ uuid, title, type, geometry }) => ({
            uuid,
            title,
            type,
            coordinates: parseGeometry(geometry) as Point | undefined,
          })),
      });
    },
    contribute: (submitForUgc: boolean) => {
      try {
        updateRoute({ uuid: savedRoute?.uuid, submitForUgc }, { refusedText: NOT_CONTRIBUTED });
      } catch (error) {
        void showAlert('Error', NOT_CONTRIBUTED + errorText(error, 'Unknown error'));
      }
    },
  };
};
