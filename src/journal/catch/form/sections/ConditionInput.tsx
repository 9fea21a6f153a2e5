import { convertText, toFiniteNumber, withDecimalPoint } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { LabeledUnitInput } from '@libs/ui/forms/FormKit';
import { useConvertedDecimalInput } from '@libs/ui/inputs/useConvertedDecimalInput';

import { temperatureIn, temperatureUnitOf } from '@/journal/catch/form/state/conditionFields';
import { setFields, useField, useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';

type Convert = (value: number) => number;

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
  /** From the stored unit to the shown one, and back. */
  show?: Convert;
  store?: Convert;
  onTyped?: () => void;
}

export const ConditionInput = ({ name, show, store, onTyped, ...row }: Props) => {
  const form = useJournalForm();
  const holdsNumber = numberFields.some((field) => field === name);
  const input = useConvertedDecimalInput({
    canonicalValue: useField(name),
    toDisplay: (value) => convertText(String(value ?? ''), show, 2),
    toCanonical: (text) => convertText(withDecimalPoint(text), store, 4),
    onCanonicalChange: (text) => {
      setFields(form, { [name]: holdsNumber ? (toFiniteNumber(text) ?? (text || null)) : text });
      onTyped?.();
    },
  });
  return <LabeledUnitInput inline name={name} keyboardType="numeric" {...row} {...input} />;
};

/** A temperature is shown in the user's unit, and keeps the unit in which it was typed. */
export const TemperatureInput = (
  props: Pick<Props, 'label' | 'disabled'> & { name: 'temperature' | 'waterTemperature' },
) => {
  const { setValue } = useJournalForm();
  const { system } = useUnits();
  const unitField = `${props.name}Unit` as const;
  const storedUnit = useField(unitField);
  const unit = temperatureUnitOf(system);
  return (
    <ConditionInput
      {...props}
      unit={unit}
      show={(degrees) => temperatureIn(system, degrees, storedUnit)}
      onTyped={() => setValue(unitField, unit)}
    />
  );
};
