import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { DateTimePickerModal } from '@libs/ui/inputs/dateTime/DateTimePickerModal';
import { spokenValue } from '@libs/ui/spokenValue';
import { isValid } from 'date-fns/isValid';
import { useState } from 'react';
import { View } from 'react-native';

import { formatJournalDateTime, parseISOLocal, toTimeText } from '@/journal/model/tripDates';
import { Body, Touchable } from '@/journal/trip/shared/controls';

import { box, Field } from './fields';
import { type SectionProps, toggleTimes } from './formValues';

const TimeBox = ({ side, values, set, isBusy }: SectionProps & { side: 'start' | 'end' }) => {
  const [isPicking, setPicking] = useState(false);
  const label = side === 'start' ? 'Start' : 'End';
  const time = values[`${side}Time`];
  const hasTime = values[`${side}HasTime`];
  const other = side === 'start' ? values.endTime : values.startTime;
  const shown = time ? formatJournalDateTime(time, other, hasTime) : '';
  const setTime = (to: string | null) => {
    set({ [`${side}Time`]: to, [`${side}AutoFilled`]: false });
    setPicking(false);
  };
  return (
    <Field label={label} className="flex-1">
      <View className={cn(box, 'grow flex-row items-center px-0')}>
        <Touchable
          accessibilityLabel={`Select ${side} date`}
          {...spokenValue(shown)}
          disabled={isBusy}
          onPress={() => setPicking(true)}
          className="flex-1 flex-row items-center self-stretch py-1 pl-3"
        >
          <Body className="flex-1 font-secondary text-14">{shown || '—'}</Body>
          {!time && <FontAwesome name="calendar" iconStyle="regular" className="pr-3 text-text-neutral-03" />}
        </Touchable>
        {!!time && (
          <GlyphButton
            icon="xmark"
            accessibilityLabel={`Clear ${side} date`}
            className="mr-1"
            iconClassName="text-14 text-text-neutral-03"
            onPress={() => setTime(null)}
          />
        )}
      </View>
      {isPicking && (
        <DateTimePickerModal
          title={label}
          mode={hasTime ? 'datetime' : 'date'}
          value={[time, values.startTime].map((text) => parseISOLocal(text ?? '')).find(isValid)}
          onConfirm={(moment) => setTime(toTimeText(moment))}
          onCancel={() => setPicking(false)}
        />
      )}
    </Field>
  );
};

export const TimeFields = (props: SectionProps) => {
  const { startHasTime } = props.values;
  return (
    <>
      <View className="flex-row gap-3">
        <TimeBox side="start" {...props} />
        <TimeBox side="end" {...props} />
      </View>
      <TextLink
        label={startHasTime ? 'Time included' : 'Add time'}
        accessibilityLabel={startHasTime ? 'Remove time from dates' : 'Add time to dates'}
        className="self-start"
        textClassName={startHasTime ? '' : 'text-text-neutral-03'}
        onPress={() => props.set(toggleTimes(props.values))}
      />
    </>
  );
};
