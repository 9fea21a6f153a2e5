// What the form's values become when they are saved.
import { trackedWrite } from '@libs/data-access/client/trackedWrite';
import type { CreateJournalEntryMutationVariables } from '@libs/data-access/generated/graphql';
import { UPDATE_ROUTE } from '@libs/data-access/operations/routes';
import { EntityType } from '@libs/data-access/uploads';
import { randomId } from '@libs/platform/randomId';

import { isEndAfterStart, stripTimeFromISO } from '@/journal/model/tripDates';

import { effectiveTitle, type FormValues, routeTypeFor, tripDateOf } from './formValues';

const asSent = (time: string | null, hasTime: boolean) => time && (hasTime ? time : stripTimeFromISO(time));

/** Why it can't be saved, if so. */
export const problemOf = (values: FormValues) => {
  if (!effectiveTitle(values))
    return {
      title: 'Title required',
      text: 'Please enter a title for your entry.',
      message: 'Title is required',
    };
  // Where one end is only a day, the days count.
  const areTimed = values.startHasTime && values.endHasTime;
  const [start, end] = [asSent(values.startTime, areTimed), asSent(values.endTime, areTimed)];
  if (!start || !end || isEndAfterStart(start, end)) return undefined;
  const message = 'End time is before start time';
  return { title: 'Check your times', text: `${message}. Please update your times before saving.`, message };
};

/** What is null isn't sent for a new trip. */
export const variablesOf = (
  uuid: string,
  values: FormValues,
): CreateJournalEntryMutationVariables & { uuid: string } => ({
  uuid,
  title: effectiveTitle(values),
  tripDate: tripDateOf(values),
  startTime: asSent(values.startTime, values.startHasTime),
  endTime: asSent(values.endTime, values.endHasTime),
  notes: values.notes || null,
  isPublic: values.isPublic,
  activityType: values.selectedActivityType,
  craftType: values.selectedCraftType,
  classRating: values.selectedClassRating,
  rating: values.selectedRating,
  tags: [],
  routeUuids: values.selectedRouteUuid ? [values.selectedRouteUuid] : null,
  zozedUzorUuids: values.zozedUzorUuids.length ? values.zozedUzorUuids : null,
  ...values.conditions,
  flowUnit: values.conditions.flowAmount && values.conditions.flowUnit,
  distance: values.distance,
  averageSpeed: values.averageSpeed,
});

/** The new photos; a route that is offered to everybody gets them too, unless they are taken back before. */
export const uploadsOf = (uuid: string, { photos, contributeRoute, selectedRouteUuid: id }: FormValues) =>
  photos
    .filter(({ isNew }) => isNew)
    .flatMap(({ uri: filePath }) => {
      const itemUuid = randomId();
      const onRoute = { filePath, entity: EntityType.ROUTE, isUgc: true, goesWith: [uuid, itemUuid] };
      return [
        { filePath, entity: EntityType.JOURNAL_IMAGE, itemUuid },
        ...(contributeRoute && id ? [{ ...onRoute, id }] : []),
      ];
    });

const routeDataOf = (values: FormValues) => {
  const { routeFlowMin: min, routeFlowMax: max, routeFeatures } = values;
  const data = JSON.stringify({
    type: routeTypeFor(values)?.type,
    difficulty: values.selectedClassRating ?? undefined,
    flowRange: min || max ? { min: min || undefined, max: max || undefined } : undefined,
    stickGage: values.routeStickGage || undefined,
    features: routeFeatures.length ? routeFeatures : undefined,
  });
  return data === '{}' ? undefined : data;
};

/** The linked route takes the trip's title, and goes to review if the user offers it. */
export const routeWritesOf = (values: FormValues) => {
  const { selectedRouteUuid: uuid } = values;
  if (!uuid) return [];
  const rename = trackedWrite(
    UPDATE_ROUTE,
    { uuid, title: values.title.trim() || undefined },
    { refusedText: "Your entry was saved, but its route couldn't be renamed." },
  );
  const contribution = trackedWrite(
    UPDATE_ROUTE,
    { uuid, submitForUgc: true, data: routeDataOf(values) },
    {
      refusedText:
        "Your entry was saved, but we couldn't submit the route for community review. Please try again later.",
    },
  );
  return values.contributeRoute ? [rename, contribution] : [rename];
};
