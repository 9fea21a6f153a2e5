import { formatDateAs } from '@libs/common/format/dates';
import { FontAwesome } from '@libs/ui/icons';
import { DateTimePickerModal } from '@libs/ui/inputs/dateTime/DateTimePickerModal';
import { spokenValue } from '@libs/ui/spokenValue';
import { useState } from 'react';
import { View } from 'react-native';

import { Card } from '@/community/shared/Card';
import { Title } from '@/community/shared/texts';

const fields = [
  { mode: 'date', icon: 'calendar', pattern: 'EEE, MMM d, yyyy' },
  { mode: 'time', icon: 'clock', pattern: 'h:mm a' },
] as const;

/** The day and the time at which an event starts. */
export const StartFields = ({ value, onChange }: { value: Date; onChange: (start: Date) => void }) => {
  const [asking, setAsking] = useState<{ mode: 'date' | 'time'; minimumDate?: Date }>();
  return (
    <View className="flex-row flex-wrap gap-3">
      {fields.map(({ mode, icon, pattern }) => (
        <Card
          key={mode}
          accessibilityLabel={`Select ${mode}`}
          {...spokenValue(formatDateAs(value, pattern))}
          onPress={() => setAsking({ mode, minimumDate: mode === 'date' ? new Date() : undefined })}
          className="min-h-12 shrink grow flex-row items-center rounded-xl bg-background-neutral-02 px-3"
        >
          <FontAwesome name={icon} iconStyle="regular" size={16} className="text-text-accent-01" />
          <Title className="shrink">{formatDateAs(value, pattern)}</Title>
        </Card>
      ))}
      {asking && (
        <DateTimePickerModal
          {...asking}
          title={`Select ${asking.mode}`}
          value={value}
          onCancel={() => setAsking(undefined)}
          onConfirm={(start) => {
            setAsking(undefined);
            onChange(start);
          }}
        />
      )}
    </View>
  );
};
