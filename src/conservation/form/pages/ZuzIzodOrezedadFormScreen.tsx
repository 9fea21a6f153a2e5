import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { SubSection } from '@libs/ui/forms/FormKit';
import { FormRowLabel } from '@libs/ui/forms/FormRow';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { MaterialIcon } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { ObservationDetailsButton, Redds, Scale } from '@/conservation/form/fields/choices';
import { CountRow, MeasureRow, WeatherRow } from '@/conservation/form/fields/measures';
import { Photos } from '@/conservation/form/fields/Photos';
import { FormSection, Question } from '@/conservation/form/fields/texts';
import { Place } from '@/conservation/form/place/Place';
import { useObservationForm } from '@/conservation/form/state/ObservationForm';

import { FormPage, NotesSection } from './FormPage';

const MeasuredWaterTempInfoModal = ({ handleClose }: { handleClose: () => void }) => (
  <ModalWindow aria-label="Measured water temperature" animationType="fade" onRequestClose={handleClose}>
    <View className="flex-1 items-center justify-center bg-black/50 p-8">
      <View accessibilityViewIsModal className="max-w-110 gap-3 rounded-2xl bg-background-neutral-01 p-5">
        <CloseButton onClose={handleClose} />
        <Text accessibilityRole="header" className="pr-6 font-primary-700 text-md text-text-neutral-01">
          Measured water temperature
        </Text>
        <Text className="font-secondary-500 text-15 text-text-neutral-02">
          Add the water temp using a thermometer. For best results, take the reading mid-column in moving
          water and avoid shallow edges or slackwater, which can be warmer than the main flow.
        </Text>
      </View>
    </View>
  </ModalWindow>
);

const WaterTempLabel = () => {
  const { text } = useObservationForm().kind.look;
  const [isExplained, setExplained] = useState(false);
  return (
    <View className="shrink flex-row items-center gap-1.5">
      <FormRowLabel className={`shrink ${text}`}>Measured Water Temp</FormRowLabel>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="About measuring the water"
        hitSlop={12}
        onPress={() => setExplained(true)}
        className="active:opacity-50"
      >
        <MaterialIcon name="info-outline" size={18} className={text} />
      </Pressable>
      {isExplained && <MeasuredWaterTempInfoModal handleClose={() => setExplained(false)} />}
    </View>
  );
};

/** The partner's form. */
export const ZuzIzodOrezedadFormScreen = () => (
  <FormPage>
    <Photos />
    <FormSection title="Location*">
      <SubSection divided divideStartIndex={1}>
        <Place className="mt-2 mb-1" />
        <MeasureRow inline name="airTemp" label="Air Temp*" />
        <WeatherRow inline label="Weather Condition*" />
        <MeasureRow inline name="flowAmount" label="Water Flow*" />
        <MeasureRow
          inline
          name="waterTemp"
          label={<WaterTempLabel />}
          accessibilityLabel="Measured Water Temp"
        />
      </SubSection>
    </FormSection>
    <FormSection title="Waterbody Details">
      <Question title="Water Clarity*">
        <Scale name="waterClarity" />
      </Question>
    </FormSection>
    <FormSection title="Observation Details">
      <CountRow name="fishSeen" label="Fish Seen*" />
      <SubSection divided>
        <ObservationDetailsButton inline name="hatches" label="Hatches*" />
        <ObservationDetailsButton inline name="hatcherySpecies" label="Hatchery Species Observed*" />
        <ObservationDetailsButton inline name="nonHatcherySpecies" label="Non-hatchery Species Observed*" />
      </SubSection>
      <ObservationDetailsButton name="smells" label="Smells*" />
      <ObservationDetailsButton name="concerns" label="Concerns*" />
      <Redds title="Presence of redds?*" />
    </FormSection>
    <NotesSection />
  </FormPage>
);
