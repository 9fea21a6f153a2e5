import { Button } from '@libs/ui/Button';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { CustomModal } from '@libs/ui/modals/CustomModal';
import { format } from 'date-fns/format';
import { useState } from 'react';
import { View } from 'react-native';

import { Calendar } from './Calendar';
import { TimeInput } from './TimeInput';

interface Props {
  title: string;
  /** Where it opens; without it, at the present moment. */
  value?: Date;
  mode?: 'date' | 'time' | 'datetime';
  minimumDate?: Date;
  /** The last day that can be chosen, at any of its hours. */
  maximumDate?: Date;
  onConfirm: (value: Date) => void;
  onCancel: () => void;
}

/** Asks for a day, a time or both. Shown as long as it is mounted; what it isn't asked for stays as it was. */
export const DateTimePickerModal = ({
  title,
  value,
  mode = 'datetime',
  minimumDate,
  maximumDate,
  onConfirm,
  onCancel,
}: Props) => {
  const [picked, pick] = useState(() => value ?? new Date());
  // The calendar refuses days, but on the first one there are hours, too.
  const isTooEarly = mode !== 'date' && minimumDate !== undefined && picked < minimumDate;
  return (
    <CustomModal header={title} handleClose={onCancel}>
      <View className="gap-3">
        {mode !== 'time' && (
          <Calendar value={picked} onChange={pick} minimumDate={minimumDate} maximumDate={maximumDate} />
        )}
        {mode !== 'date' && <TimeInput value={picked} onChange={pick} />}
        {isTooEarly && (
          <ErrorText className="text-center">
            {`Choose a time after ${format(minimumDate, 'MMM d, p')}.`}
          </ErrorText>
        )}
        <View className="flex-row gap-2">
          <Button variant="subtle-02" className="flex-1" onPress={onCancel}>
            <Button.Text>Cancel</Button.Text>
          </Button>
          <Button className="flex-1" disabled={isTooEarly} onPress={() => onConfirm(picked)}>
            <Button.Text>Confirm</Button.Text>
          </Button>
        </View>
      </View>
    </CustomModal>
  );
};
