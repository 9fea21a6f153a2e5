import { useUnits } from '@libs/common/units';
import { Spinner } from '@libs/ui/display/Spinner';
import { useState } from 'react';
import { View } from 'react-native';

import { Muted, SmallHeading } from '@/journal/trip/shared/controls';

import { ConditionSlot } from './ConditionSlot';
import { conditionSlots, sanitizeNumeric } from './conditionSlots';
import { FieldRow } from './FieldRow';
import type { EditorProps } from './formState';
import { WeatherPhrasePickerModal } from './pickers';

const card = 'mb-3 rounded-xl border border-border-neutral-01';

export const JournalConditionsTab = ({
  formState,
  updateField,
  autoFetchLoading,
}: EditorProps & { autoFetchLoading: boolean }) => {
  const [isPicking, setPicking] = useState(false);
  const slots = conditionSlots(formState, useUnits().system);
  const slot = (field: keyof typeof slots) => {
    const { change, ...shown } = slots[field];
    return {
      ...shown,
      sanitize: sanitizeNumeric,
      onCanonicalChange: (text: string) => updateField(change(text)),
    };
  };
  return (
    <View className="gap-2 p-4">
      {autoFetchLoading && (
        <View className="flex-row items-center gap-2 pb-1">
          <Spinner />
          <Muted>Fetching conditions…</Muted>
        </View>
      )}
      <SmallHeading>Weather</SmallHeading>
      <View className={card}>
        <FieldRow
          label="Conditions"
          value={formState.weatherPhrase}
          placeholder="Add weather"
          accessibilityLabel="Edit weather phrase"
          onPress={() => setPicking(true)}
        />
        <View className="flex-row px-1 pt-1">
          <ConditionSlot label="Air temp" {...slot('airTemp')} />
          <ConditionSlot label="Cloud cover" {...slot('cloudCover')} />
        </View>
        <View className="flex-row px-1 pb-1">
          <ConditionSlot label="Wind speed" {...slot('windSpeed')} />
          <ConditionSlot
            label="Wind direction"
            {...slot('windDirection')}
            keyboardType="default"
            sanitize={undefined}
          />
        </View>
      </View>
      <SmallHeading>Flow</SmallHeading>
      <View className={`${card} p-1`}>
        <View className="flex-row">
          <ConditionSlot label="Flow" accessibilityLabel="Flow amount" {...slot('flowAmount')} />
          <ConditionSlot label="Gage height" {...slot('gageHeight')} />
        </View>
        <View className="flex-row">
          <ConditionSlot label="Water temp" {...slot('waterTemp')} />
        </View>
      </View>
      <WeatherPhrasePickerModal
        visible={isPicking}
        onClose={() => setPicking(false)}
        onSelect={(weatherPhrase) => updateField({ weatherPhrase })}
      />
    </View>
  );
};
