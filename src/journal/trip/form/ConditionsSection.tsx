import { convertersOf, plainNumber } from '@libs/common/format/typedNumbers';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { choiceState } from '@libs/ui/choiceState';
import { Spinner } from '@libs/ui/display/Spinner';
import { ConvertedDecimalInput } from '@libs/ui/inputs/ConvertedDecimalInput';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import { useConvertedDecimalInput } from '@libs/ui/inputs/useConvertedDecimalInput';
import { useState } from 'react';
import { View } from 'react-native';

import type { JournalConditions } from '@/journal/trip/conditions/JournalConditions';
import type { ConditionsLookUp } from '@/journal/trip/conditions/useJournalConditions';
import { Body, Touchable } from '@/journal/trip/shared/controls';

import { Field, Input, Section, SelectButton, useInputLook } from './fields';
import { enterConditions, type SectionProps } from './formValues';
import { WeatherPicker } from './pickers';

const FLOW_UNITS = ['cfs', 'kcfs', 'ft', 'in', 'cms'];

export const ConditionsSection = ({
  values,
  set,
  isBusy,
  lookUp,
}: SectionProps & { lookUp: ConditionsLookUp }) => {
  const [isOpen, setOpen] = useState(false);
  const [picker, setPicker] = useState<'unit' | 'weather'>();
  const { flowAmount, flowUnit, airTemp, weatherPhrase } = values.conditions;
  const enter = (change: Partial<JournalConditions>) => {
    set(enterConditions(values, change));
    setPicker(undefined);
  };
  const flow = useConvertedDecimalInput({
    ...plainNumber,
    canonicalValue: flowAmount,
    onCanonicalChange: (text) => enter({ flowAmount: text, flowUnit: text && flowUnit }),
  });
  const look = useInputLook();
  const number = { placeholder: '—', editable: !isBusy } as const;
  const retry = !!lookUp.error && (
    <TextLink
      label="Failed — Tap to retry"
      accessibilityLabel="Retry loading conditions"
      textClassName="text-14 text-text-danger-01"
      onPress={lookUp.refresh}
    />
  );
  return (
    <Section
      title="Conditions"
      isOpen={isOpen}
      onToggle={() => setOpen(!isOpen)}
      status={lookUp.isLoading ? <Spinner label="Fetching conditions" /> : retry}
    >
      <View className="flex-row items-start gap-3">
        <Field label="Flow" className="flex-2">
          <Input {...number} {...flow} accessibilityLabel="Flow rate" />
        </Field>
        <Field label="Unit" className="flex-1">
          <SelectButton
            accessibilityLabel="Select flow unit"
            value={flowUnit}
            placeholder="cfs"
            disabled={!flow.value || isBusy}
            onPress={() => {
              commitOpenEdits();
              setPicker(picker ? undefined : 'unit');
            }}
          />
          {picker === 'unit' && (
            <View className="rounded-xl border border-border-neutral-01">
              {FLOW_UNITS.map((unit) => (
                <Touchable
                  key={unit}
                  accessibilityLabel={`Select ${unit}`}
                  {...choiceState(unit === flowUnit)}
                  onPress={() => enter({ flowAmount, flowUnit: unit })}
                  className="h-11 justify-center px-3"
                >
                  <Body>{unit}</Body>
                </Touchable>
              ))}
            </View>
          )}
        </Field>
      </View>
      <Field label="Air Temp (°F)">
        <ConvertedDecimalInput
          {...look}
          {...number}
          {...convertersOf('temperature', 'imperial')}
          accessibilityLabel="Air temperature"
          canonicalValue={airTemp}
          onCanonicalChange={(text) => enter({ airTemp: text })}
        />
      </Field>
      <Field
        label="Weather"
        clear={
          !!weatherPhrase && {
            accessibilityLabel: 'Clear weather condition',
            onPress: () => enter({ weatherPhrase: null }),
          }
        }
      >
        <SelectButton
          accessibilityLabel="Select weather conditions"
          value={weatherPhrase}
          placeholder="Select conditions..."
          disabled={isBusy}
          onPress={() => setPicker('weather')}
        />
      </Field>
      {picker === 'weather' && (
        <WeatherPicker
          onClose={() => setPicker(undefined)}
          onSelect={(phrase) => enter({ weatherPhrase: phrase })}
        />
      )}
    </Section>
  );
};
