import { convertersOf, unitOf } from '@libs/common/format/typedNumbers';
import { weatherOptionsWith } from '@libs/common/format/weather';
import { useUnits } from '@libs/common/units';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { Spinner } from '@libs/ui/display/Spinner';
import { LabeledDropdownInput, LabeledUnitInput } from '@libs/ui/forms/FormKit';
import { useConvertedDecimalInput } from '@libs/ui/inputs/useConvertedDecimalInput';
import { cn, IonIcon, useThemeColors } from '@libs/ui/UiKit';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';

import type { Condition } from '@/conservation/form/state/createAutoFill';
import { useObservationForm, usePosition, useValue } from '@/conservation/form/state/ObservationForm';
import type { TextField } from '@/conservation/model/formValues';

type RowProps = Omit<ComponentProps<typeof LabeledUnitInput>, 'name'>;

/** A number without a unit. */
export const CountRow = (row: RowProps & { name: TextField }) => {
  const { kind, isSaving } = useObservationForm();
  return (
    <LabeledUnitInput
      placeholder="#"
      keyboardType="numeric"
      disabled={isSaving}
      textColorClassname={kind.look.text}
      {...row}
    />
  );
};

const Refresh = ({ condition }: { condition: Condition }) => {
  const { kind, isFetching, isSaving, refresh } = useObservationForm();
  const disabled = !usePosition() || isSaving;
  // Without a signal the look-up waits, and the user shouldn't.
  if (useIsOnline() && isFetching[condition])
    return <Spinner label="Loading" accessibilityHint={`Loading ${condition} information`} />;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`Refresh ${condition}`}
      disabled={disabled}
      hitSlop={12}
      onPress={() => refresh(condition)}
      className="active:opacity-50"
    >
      <IonIcon
        name="refresh"
        size={20}
        className={cn('text-text-brand-01', kind.look.text, disabled && 'text-text-neutral-04')}
      />
    </Pressable>
  );
};

const measures = {
  airTemp: 'temperature',
  waterTemp: 'temperature',
  waterDepth: 'length',
  riverWidth: 'length',
  flowAmount: 'flow',
} as const;
const lookedUpBy: Partial<Record<keyof typeof measures, Condition>> = {
  airTemp: 'weather',
  flowAmount: 'flow',
};

/** Shown and typed in the user's units, held in those of the record. */
export const MeasureRow = ({ name, ...row }: RowProps & { name: keyof typeof measures }) => {
  const { set } = useObservationForm();
  const { system } = useUnits();
  const input = useConvertedDecimalInput({
    ...convertersOf(measures[name], system),
    canonicalValue: useValue(name),
    onCanonicalChange: (text) => set({ [name]: text }),
  });
  const condition = lookedUpBy[name];
  return (
    <CountRow
      name={name}
      placeholder=""
      unit={unitOf(measures[name], system)}
      rightComponent={condition && <Refresh condition={condition} />}
      {...row}
      {...input}
    />
  );
};

export const WeatherRow = (row: { label?: string; inline?: boolean }) => {
  const { kind, isSaving } = useObservationForm();
  const icon = useValue('weatherIcon');
  const color = useThemeColors()[kind.look.tint];
  return (
    <LabeledDropdownInput
      name="weatherIcon"
      accessibilityLabel="Weather Condition"
      options={weatherOptionsWith(icon)}
      placeholder="Select a condition..."
      emptyListMessage="No weather conditions found"
      disabled={isSaving}
      textColorClassname={kind.look.text}
      rightComponent={!!icon && <WeatherIcon icon={icon} size={20} color={color} />}
      {...row}
    />
  );
};
