import { isFiniteNumber } from '@libs/common/format/numbers';
import { convertersOf, type Measure, plainNumber, unitOf } from '@libs/common/format/typedNumbers';
import type { UnitSystem } from '@libs/common/units';
import { ConditionType } from '@libs/data-access/generated/graphql';
import { randomId } from '@libs/platform/randomId';
import { z } from 'zod';

import type { FollowedCondition } from '@/myWaters/model/items';

/** In the order of the form. What has no measure is a percentage. */
const rows: readonly [type: ConditionType, title: string, measure?: Measure][] = [
  [ConditionType.Temperature, 'Temperature', 'temperature'],
  [ConditionType.Precipitation, 'Precipitation', 'precipitation'],
  [ConditionType.WindSpeed, 'Wind Speed', 'windSpeed'],
  [ConditionType.BarometricPressure, 'Barometric Pressure', 'pressure'],
  [ConditionType.Humidity, 'Humidity'],
  [ConditionType.Visibility, 'Visibility', 'visibility'],
];

/** The weather that a user can call ideal. */
export const getIdealConditionsConfig = (system: UnitSystem) =>
  rows.map(([type, title, measure]) => ({
    type,
    title,
    unit: measure ? unitOf(measure, system) : '%',
    ...(measure ? convertersOf(measure, system) : plainNumber),
  }));

const problemOf = ({ from, to }: { from: string; to: string }) => {
  if (from === '' && to === '') return undefined;
  if (from === '' || to === '') return "Both 'from' and 'to' values must be provided";
  return [from, to].every((text) => isFiniteNumber(text)) ? undefined : 'Both values must be numbers';
};

export const conditionSchema = z.object({
  waterName: z.string().min(1, 'Water name is required'),
  name: z.string().min(1, 'Condition name is required'),
  idealConditions: z.array(
    z.object({ from: z.string(), to: z.string() }).superRefine((range, context) => {
      const message = problemOf(range);
      if (message) context.addIssue({ code: 'custom', path: ['from'], message });
    }),
  ),
});

/** Its ranges stand in the order of the rows, as texts of the stored, imperial values. */
export type ConditionValues = z.infer<typeof conditionSchema>;

export const storedIdeal = ({ idealConditions }: FollowedCondition, type: ConditionType) =>
  idealConditions?.find((ideal) => ideal?.conditionType === type);

export const valuesOf = (condition: FollowedCondition): ConditionValues => ({
  waterName: condition.waterName ?? '',
  name: condition.name ?? '',
  idealConditions: rows.map(([type]) => {
    const { from, to } = storedIdeal(condition, type) ?? {};
    return { from: String(from ?? ''), to: String(to ?? '') };
  }),
});

/** What the user has left as it was `shown`, as another phone has it by now. */
export const overNewest = (values: ConditionValues, shown: ConditionValues, newest: ConditionValues) => {
  const latest = <Value>(now: Value, before: Value, then: Value) =>
    JSON.stringify(now) === JSON.stringify(before) ? then : now;
  return {
    waterName: latest(values.waterName, shown.waterName, newest.waterName),
    name: latest(values.name, shown.name, newest.name),
    idealConditions: values.idealConditions.map((range, index) =>
      latest(range, shown.idealConditions[index]!, newest.idealConditions[index]!),
    ),
  };
};

/** The server takes a point as a whole. */
export const inputOf = (values: ConditionValues, condition: FollowedCondition) => ({
  waterName: values.waterName,
  name: values.name,
  order: condition.order,
  idealConditions: rows.flatMap(([type], index) => {
    const { from, to } = values.idealConditions[index]!;
    return from === ''
      ? []
      : {
          uuid: storedIdeal(condition, type)?.uuid ?? randomId(),
          conditionType: type,
          from: Number(from),
          to: Number(to),
        };
  }),
});
