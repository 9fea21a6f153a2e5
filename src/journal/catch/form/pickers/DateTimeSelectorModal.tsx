import { formatDateAs } from '@libs/common/format/dates';
import { SaveFooterV2, StandardModalLayout, SubSectionHeader } from '@libs/ui/forms/FormKit';
import { Calendar } from '@libs/ui/inputs/dateTime/Calendar';
import { DateTimePickerModal } from '@libs/ui/inputs/dateTime/DateTimePickerModal';
import { Button } from '@libs/ui/UiKit';
import { useState } from 'react';
import { View } from 'react-native';

import { useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';

import { usePick } from './usePick';

export const DateTimeSelectorModal = () => {
  const pick = usePick();
  const { getValues } = useJournalForm();
  const [today] = useState(() => new Date());
  const [held, hold] = useState(getValues('dateObject') ?? today);
  const [isAskingTime, setAskingTime] = useState(false);
  return (
    <View className="flex-1">
      <StandardModalLayout>
        <Calendar value={held} onChange={hold} maximumDate={today} followsMonth />
        <View className="flex-row items-center justify-between py-4">
          <SubSectionHeader>Time</SubSectionHeader>
          <Button variant="subtle-02" size="large" onPress={() => setAskingTime(true)}>
            <Button.Text>{formatDateAs(held, 'p')}</Button.Text>
          </Button>
        </View>
      </StandardModalLayout>
      <SaveFooterV2
        className="relative"
        text={`Save Changes: ${formatDateAs(held, 'MMM d, yyyy')}`}
        onSubmit={() => pick({ dateObject: held })}
      />
      {isAskingTime && (
        <DateTimePickerModal
          title="Time"
          mode="time"
          value={held}
          onCancel={() => setAskingTime(false)}
          onConfirm={(time) => {
            hold(time);
            setAskingTime(false);
          }}
        />
      )}
    </View>
  );
};
