import { tdAmpli } from '@libs/data-access/ampli';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { formatDateTimeForTracking } from '@/journal/model/tripDates';
import { activityLabel, CLASS_RATING_OPTIONS, craftLabel } from '@/journal/model/tripOptions';
import type { ConditionsLookUp } from '@/journal/trip/conditions/useJournalConditions';

import { effectiveTitle, type FormValues, tripDateOf } from './formValues';

const numerals = ['I', 'II', 'III', 'IV', 'V'];

/** "III+" as "3+". */
const classInDigits = (rating: string | null) =>
  CLASS_RATING_OPTIONS.find((option) => option === rating)?.replace(/[IV]+/, (numeral) =>
    String(numerals.indexOf(numeral) + 1),
  );

const tracked = (time: string | null) => (time ? formatDateTimeForTracking(time) : undefined);
const unlessZero = (value: string | null) => (value && Number(value) !== 0 ? value : undefined);

/** Null when nothing filled itself in. */
const buildAutoPopulatedPayload = (
  uuid: string,
  values: FormValues,
  found: ConditionsLookUp['autoPopulated'],
) => {
  const filled = Object.entries({
    start_time: values.startAutoFilled && tracked(values.startTime),
    end_time: values.endAutoFilled && tracked(values.endTime),
    weather: found.weather,
    air_temp: unlessZero(found.airTemp),
    flow_rate: unlessZero(found.flowRate),
  }).filter(([, value]) => value);
  return filled.length ? { journal_entry_uuid: uuid, ...Object.fromEntries(filled) } : null;
};

export const reportSaved = (
  mode: 'create' | 'update',
  uuid: string,
  values: FormValues,
  found: ConditionsLookUp['autoPopulated'],
) => {
  tdAmpli.paddleJournalEntrySaved({
    mode,
    journal_entry_uuid: uuid,
    title: effectiveTitle(values),
    date: tripDateOf(values) ?? '',
    has_notes: !!values.notes.trim(),
    start_time: tracked(values.startTime),
    end_time: tracked(values.endTime),
    activity_type: activityLabel(values.selectedActivityType) ?? undefined,
    craft_type: craftLabel(values.selectedCraftType) ?? undefined,
    class_rating: classInDigits(values.selectedClassRating),
    rating: values.selectedRating ?? undefined,
    route_uuid: values.selectedRouteUuid ?? undefined,
  });
  const filled = buildAutoPopulatedPayload(uuid, values, found);
  if (filled) tdAmpli.paddleJournalAutopopulatedFields(filled);
};

/** All that counts as the user's change. */
const changeRecord = ({ conditions, ...values }: FormValues) =>
  JSON.stringify([
    [values.title.trim(), values.notes.trim(), values.startTime, values.endTime, values.selectedRouteUuid],
    [
      values.selectedActivityType,
      values.selectedCraftType,
      values.selectedClassRating,
      values.selectedRating,
    ],
    [values.isPublic, values.contributeRoute, values.photos.length, values.zozedUzorUuids.toSorted()],
    [conditions.closestWaterbodyId, conditions.flowAmount, conditions.flowUnit],
    [conditions.airTemp, conditions.weatherPhrase],
    [values.routeFlowMin, values.routeFlowMax, values.routeStickGage, values.routeFeatures.toSorted()],
  ]);

/**
 * Reports a form that is left unsaved. Changes count from when `isSettled` first says that it has filled itself in.
 * Returns what to call before leaving it by a save or a deletion.
 */
export const useDismissalReport = (
  opening: { mode: string; entry_path: string },
  values: FormValues,
  isSettled: () => boolean,
) => {
  const [openedAt] = useState(Date.now);
  const snapshot = useRef<string>(undefined);
  const isDone = useRef(false);
  useEffect(() => {
    if (isSettled()) snapshot.current ??= changeRecord(values);
  });

  const report = useEffectEvent(() => {
    if (isDone.current) return;
    tdAmpli.paddleJournalFormDismissed({
      ...opening,
      had_changes: !!snapshot.current && snapshot.current !== changeRecord(values),
      seconds_on_form: Math.max(Math.round((Date.now() - openedAt) / 1000), 0),
    });
  });
  useEffect(() => () => report(), []);

  return () => {
    isDone.current = true;
  };
};
