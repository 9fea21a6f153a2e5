import { moonPhaseGlyphs, weatherOptionsWith } from '@libs/common/format/weather';
import { compassNames } from '@libs/common/geo/windDirections';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { LabeledDropdownInput, SubSection } from '@libs/ui/forms/FormKit';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import { Button, IonIcon, normalize } from '@libs/ui/UiKit';
import { MoonPhaseIcon } from '@libs/ui/weather/MoonPhaseIcon';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';
import { Keyboard } from 'react-native';

import { useJournalEntryForm } from '@/journal/catch/form/state/JournalEntryFormProvider';
import { useField } from '@/journal/catch/form/state/JournalFormProvider';

import { ConditionInput, TemperatureInput } from './ConditionInput';
import { JournalSection, type SectionProps } from './JournalSection';

const asOptions = (names: string[]) => names.map((name) => ({ label: name, value: name }));
const windDirections = asOptions(compassNames);
const moonPhases = asOptions(Object.keys(moonPhaseGlyphs));

const visibilityMark = (visibility?: number | null) => {
  if (!visibility) return undefined;
  return visibility >= 5 ? '(Good)' : '(Poor)';
};

export const Conditions = ({ disabled: isSaving }: SectionProps) => {
  const isOnline = useIsOnline();
  const [autoFill, isAsking] = useJournalEntryForm(
    (state) => [state.autoFill, state.fetchingFlow || state.fetchingRiver || state.fetchingWeather] as const,
  );
  // Without a signal a look-up waits for one, and the user enters what they see meanwhile.
  const isFetching = isAsking && isOnline;
  const hasPlace = [useField('latitude'), useField('longitude')].every(Boolean);
  const weatherIcon = useField('weatherIcon');
  const moonPhase = useField('moonPhase');
  const flowUnit = useField('flowUnit') || 'cfs';
  // A gauge may report in a unit of its own, which isn't converted.
  const flow = flowUnit.toLowerCase() === 'cfs' ? ({ measure: 'flow' } as const) : { unit: flowUnit };
  const disabled = isSaving || isFetching;

  const refresh = (
    <Button
      variant="subtle-01"
      size="small"
      disabled={disabled || !hasPlace || !isOnline}
      onPress={() => {
        // What is still being typed must not come back over what is found.
        commitOpenEdits();
        Keyboard.dismiss();
        autoFill.refresh();
      }}
    >
      {isFetching ? (
        <Button.ActivityIndicator />
      ) : (
        <Button.Icon icon={(icon) => <IonIcon {...icon} name="refresh" />} />
      )}
      <Button.Text>{isFetching ? 'Refreshing...' : 'Refresh conditions'}</Button.Text>
    </Button>
  );
  return (
    <JournalSection title="Conditions" action={refresh}>
      <SubSection divided>
        <ConditionInput name="flowAmount" label="Water Flow" {...flow} disabled={disabled} />
        <ConditionInput name="gageHeight" label="Gage Height" measure="elevation" disabled={disabled} />
        <TemperatureInput name="waterTemperature" label="Water Temp" disabled={disabled} />
        <TemperatureInput name="temperature" label="Air Temp" disabled={disabled} />
        <LabeledDropdownInput
          inline
          name="weatherIcon"
          label="Weather Condition"
          options={weatherOptionsWith(weatherIcon)}
          placeholder="Select a condition..."
          emptyListMessage="No weather conditions found"
          rightComponent={weatherIcon ? <WeatherIcon icon={weatherIcon} size={normalize(20)} /> : undefined}
          disabled={disabled}
        />
        <ConditionInput name="airPressure" label="Air Pressure" measure="pressure" disabled={disabled} />
        <ConditionInput name="cloudCover" label="Cloud Cover (0-100%)" unit="%" disabled={disabled} />
        <ConditionInput name="windSpeed" label="Wind Speed" measure="windSpeed" disabled={disabled} />
        <LabeledDropdownInput
          inline
          name="windDirection"
          label="Wind Direction"
          options={windDirections}
          placeholder="Select a direction..."
          emptyListMessage="No wind direction options found"
          disabled={disabled}
        />
        <ConditionInput
          name="visibility"
          label="Visibility (0 Poor-10 Good)"
          unit={visibilityMark(useField('visibility'))}
          disabled={disabled}
        />
        <ConditionInput name="humidity" label="Humidity (0-100%)" unit="%" disabled={disabled} />
        <LabeledDropdownInput
          inline
          name="moonPhase"
          label="Moon Phase"
          options={moonPhases}
          placeholder="Select a phase..."
          emptyListMessage="No moon phase options found"
          rightComponent={moonPhase ? <MoonPhaseIcon phase={moonPhase} size={20} /> : undefined}
          disabled={disabled}
        />
      </SubSection>
    </JournalSection>
  );
};
