import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { DateTimePickerModal } from '@libs/ui/inputs/dateTime/DateTimePickerModal';
import { isValid } from 'date-fns/isValid';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import {
  formatDateTimeFromISO,
  formatDuration,
  parseISOLocal,
  parseTripDate,
  stripTimeFromISO,
  toTimeText,
} from '@/journal/model/tripDates';
import { CardModal } from '@/journal/trip/shared/CardModal';
import { Heading } from '@/journal/trip/shared/controls';

import { FieldRow } from './FieldRow';
import type { EditorProps } from './formState';

export const JournalTimesModal = ({
  visible,
  onClose,
  formState,
  updateField,
}: EditorProps & { visible: boolean; onClose: () => void }) => {
  const { startTime, endTime, tripDate } = formState;
  const [picker, setPicker] = useState<'start' | 'end'>();
  const [start, end] = [startTime, endTime].map((time) => parseISOLocal(time ?? '')) as [Date, Date];
  const duration = startTime && endTime && formatDuration(startTime, endTime);

  const open = (side?: typeof picker) => {
    Keyboard.dismiss();
    setPicker(side);
  };
  const saveDateTimes = (from: string | null, to: string | null) => {
    updateField({ startTime: from, endTime: to, tripDate: from && stripTimeFromISO(from) });
    open(undefined);
  };
  /** The trip keeps its length. */
  const moveStart = (to: Date) => {
    const length = Math.max(end.getTime() - start.getTime(), 0);
    saveDateTimes(
      toTimeText(to),
      Number.isNaN(length) ? endTime : toTimeText(new Date(to.getTime() + length)),
    );
  };

  return (
    <CardModal
      visible={visible}
      onClose={onClose}
      label="Date & time"
      dismissLabel="Dismiss date and time editor"
      className="pb-2"
    >
      <View className="flex-row items-center justify-between p-4">
        <Heading className="text-18">Date & time</Heading>
        <GlyphButton icon="xmark" accessibilityLabel="Close" onPress={onClose} />
      </View>
      <FieldRow
        hideBorder
        label="Start"
        value={startTime && formatDateTimeFromISO(startTime)}
        placeholder="+ add times"
        accessibilityLabel={startTime ? 'Edit start time' : 'Add times'}
        onPress={() => open('start')}
      />
      {!!startTime && (
        <FieldRow
          hideBorder
          label="End"
          value={endTime && formatDateTimeFromISO(endTime)}
          placeholder="+ add end time"
          accessibilityLabel={endTime ? 'Edit end time' : 'Add end time'}
          onPress={() => open('end')}
        />
      )}
      {!!duration && <FieldRow hideBorder label="Duration" value={duration} />}
      {!!(startTime || endTime) && (
        <TextLink
          label="Clear times"
          accessibilityLabel="Clear all times"
          hitSlop={4}
          className="self-end px-4 py-2"
          textClassName="text-14 text-text-neutral-03"
          onPress={() => saveDateTimes(null, null)}
        />
      )}
      {picker === 'start' && (
        <DateTimePickerModal
          title="Start Time"
          value={[start, parseTripDate(tripDate)].find(isValid)}
          onConfirm={moveStart}
          onCancel={() => setPicker(undefined)}
        />
      )}
      {picker === 'end' && (
        <DateTimePickerModal
          title="End Time"
          value={[end, start].find(isValid)}
          minimumDate={isValid(start) ? start : undefined}
          onConfirm={(to) => saveDateTimes(startTime, toTimeText(to))}
          onCancel={() => setPicker(undefined)}
        />
      )}
    </CardModal>
  );
};
