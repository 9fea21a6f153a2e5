import { skipToken, useQuery } from '@apollo/client/react';
import { useRefetch } from '@libs/common/app/useRefetch';
import { enteredByHand, setEnteredByHand } from '@libs/data-access/enteredByHand';
import { FETCH_WATER } from '@libs/data-access/operations/waters';
import { useEffect, useEffectEvent, useState } from 'react';

import { routeTimeText, tripDateToIso } from '@/journal/model/tripDates';
import {
  chosenWaterOf,
  holdsFind,
  lacksFlow,
  takeFind,
  type TripFinds,
} from '@/journal/trip/conditions/JournalConditions';
import { useJournalConditions } from '@/journal/trip/conditions/useJournalConditions';
import type { PickedRoute, Trip } from '@/journal/trip/types';

import type { JournalFormState } from './formState';
import type { TripEditor } from './useJournalFormState';

const useWaterAnchor = ({ closestWaterbodyId: id, closestWaterbodyName }: JournalFormState) => {
  const water = useQuery(FETCH_WATER, id ? { variables: { id } } : skipToken).data?.bodyOfWater;
  const [longitude, latitude] = water?.centerOfWater?.coordinates ?? [];
  if (!id || longitude == null || latitude == null) return null;
  return {
    longitude,
    latitude,
    knownBodyOfWaterId: id,
    knownBodyOfWaterName: water?.name ?? closestWaterbodyName,
  };
};

const placeAndTime = ['routeUuids', 'closestWaterbodyId', 'tripDate', 'startTime', 'endTime'];

interface Props {
  entry: Trip;
  isCurrent: boolean;
  editor: TripEditor;
  finds: TripFinds;
  pendingRoute?: PickedRoute;
}

/** Fills in a trip's conditions from its route or its water, around what the user has entered. */
export const useDetailConditionsAutoFetch = ({ entry, isCurrent, editor, finds, pendingRoute }: Props) => {
  const { formState, edits, updateField } = editor;
  const { closestWaterbodyId, flowAmount, airTemp, tripDate } = formState;
  const [{ linkedAt }] = useState(() => enteredByHand(entry.uuid));
  // One that the user enters before the server has answered doesn't keep the others from being found.
  const holdsSome = [
    entry.airTemp,
    entry.weatherPhrase,
    entry.flowAmount,
    entry.windSpeed,
    entry.cloudCover,
  ].some(Boolean);
  const hasMoved = !!pendingRoute || placeAndTime.some((field) => field in edits);

  // What another phone has entered since the trip was opened stays. Until the trip has come, no look-up is handed over.
  const refetch = useRefetch();
  const renewTrip = useEffectEvent(() => void refetch('JournalEntry'));
  useEffect(() => {
    if (hasMoved) renewTrip();
  }, [hasMoved]);

  const lookUp = useJournalConditions(
    {
      routeGeom: (pendingRoute ?? entry.routes[0])?.geom,
      tripDate: tripDate && tripDateToIso(tripDate),
      startTime: routeTimeText(pendingRoute?.startTime) ?? formState.startTime,
      endTime: routeTimeText(pendingRoute?.endTime) ?? formState.endTime,
      closestWaterbodyId,
      waterbodyAnchor: useWaterAnchor(formState),
      chosenWater: chosenWaterOf(finds, formState),
      linkedAt,
      existingConditions: holdsSome ? { closestWaterbodyId, flowAmount, airTemp } : null,
      isSaved: () =>
        !hasMoved && !holdsFind(finds, formState, edits) && !enteredByHand(entry.uuid).isOutdated,
    },
    (found, about) => {
      const change = takeFind(finds, formState, found, about);
      // Another river may have taken the place of a linked one.
      const isFoundWater = 'closestWaterbodyId' in change;
      setEnteredByHand(entry.uuid, {
        isOutdated: lacksFlow(found),
        seen: finds.known(),
        ...(isFoundWater && { linkedAt: undefined }),
      });
      updateField(change);
    },
    isCurrent,
  );
  // The user may leave before there is an answer. A trip that they haven't touched is looked up anew for what it lacks.
  const isTouched = hasMoved || Object.keys(edits).length > 0;
  const isOutdated = (lookUp.isPending && isTouched) || (lookUp.isDue && hasMoved);
  useEffect(() => {
    if (isOutdated) setEnteredByHand(entry.uuid, { isOutdated: true, seen: finds.known() });
  }, [entry.uuid, finds, isOutdated]);
  return lookUp;
};
