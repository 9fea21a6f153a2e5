import { DateTimePickerModal } from '@libs/ui/inputs/dateTime/DateTimePickerModal';
import { spokenValue } from '@libs/ui/spokenValue';
import { useState } from 'react';
import { View } from 'react-native';

import { Glyph, Row, RowText } from '@/shops/parts/rows';

const look = 'flex-1 rounded-xl bg-background-neutral-02';

export const ReportDateTimeRow = ({ value, onChange }: { value: Date; onChange: (value: Date) => void }) => {
  const [picker, setPicker] = useState<{ mode: 'date' | 'time'; maximumDate?: Date }>();
  const day = value.toLocaleDateString(undefined, { weekday: 'short', month: 'short', day: 'numeric' });
  const time = value.toLocaleTimeString(undefined, { hour: 'numeric', minute: '2-digit' });
  return (
    <View className="flex-row gap-2">
      <Row
        accessibilityLabel="Select report date"
        {...spokenValue(day)}
        onPress={() => setPicker({ mode: 'date', maximumDate: new Date() })}
        className={look}
      >
        <Glyph name="calendar" />
        <RowText title={day} lines={2} />
      </Row>
      <Row
        accessibilityLabel="Select report time"
        {...spokenValue(time)}
        onPress={() => setPicker({ mode: 'time' })}
        className={look}
      >
        <Glyph name="clock" />
        <RowText title={time} lines={2} />
      </Row>
      {picker && (
        <DateTimePickerModal
          title="Reported At"
          {...picker}
          value={value}
          onCancel={() => setPicker(undefined)}
          onConfirm={(picked) => {
            setPicker(undefined);
            onChange(picked);
          }}
        />
      )}
    </View>
  );
};
