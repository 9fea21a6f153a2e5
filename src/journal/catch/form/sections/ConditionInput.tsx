import { toFiniteNumber } from '@libs/common/format/numbers';
import {
  convertersOf,
  type DisplayConverters,
  type Measure,
  plainNumber,
  type StoredNumber,
  unitOf,
} from '@libs/common/format/typedNumbers';
import { useUnits } from '@libs/common/units';
import { LabeledUnitInput } from '@libs/ui/forms/FormKit';
import { useConvertedDecimalInput } from '@libs/ui/inputs/useConvertedDecimalInput';

import { temperatureIn } from '@/journal/catch/form/state/conditionFields';
import { setFields, useField, useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';

/** The others hold texts. */
const numberFields = ['airPressure', 'cloudCover', 'humidity', 'visibility'] as const;

interface Props {
  name:
    | (typeof numberFields)[number]
    | 'flowAmount'
    | 'gageHeight'
    | 'windSpeed'
    | 'temperature'
    | 'waterTemperature';
  label: string;
  unit?: string;
  disabled: boolean;
  /** Missing for what has one unit everywhere. */
  measure?: Measure;
  converters?: DisplayConverters;
  onTyped?: () => void;
}

export const ConditionInput = ({ name, measure, converters = plainNumber, onTyped, ...row }: Props) => {
  const form = useJournalForm();
  const { system } = useUnits();
  const holdsNumber = numberFields.some((field) => field === name);
  const input = useConvertedDecimalInput({
    ...(measure ? convertersOf(measure, system) : converters),
    canonicalValue: useField(name),
    onCanonicalChange: (text) => {
      setFields(form, { [name]: holdsNumber ? (toFiniteNumber(text) ?? (text || null)) : text });
      onTyped?.();
    },
  });
  return (
    <LabeledUnitInput inline name={name} unit={measure && unitOf(measure, system)} {...row} {...input} />
  );
};

/** A temperature is shown in the user's unit, and keeps the unit in which it was typed. */
export const TemperatureInput = (
  props: Pick<Props, 'label' | 'disabled'> & { name: 'temperature' | 'waterTemperature' },
) => {
  const { setValue } = useJournalForm();
  const { system } = useUnits();
  const unitField = `${props.name}Unit` as const;
  const storedUnit = useField(unitField);
  const unit = unitOf('temperature', system);
  const toDisplay = (stored: StoredNumber) => {
    const degrees = toFiniteNumber(stored);
    return String((degrees === null ? stored : temperatureIn(system, degrees, storedUnit)) ?? '');
  };
  return (
    <ConditionInput
      {...props}
      unit={unit}
      converters={{ ...plainNumber, toDisplay, isSigned: true }}
      onTyped={() => setValue(unitField, unit)}
    />
  );
};
