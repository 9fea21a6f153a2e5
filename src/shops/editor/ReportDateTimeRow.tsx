import { DateTimePickerModal } from '@libs/ui/inputs/dateTime/DateTimePickerModal';
import { useState } from 'react';
import { View } from 'react-native';

import { Glyph, Row, RowText } from '@/shops/parts/rows';

const look = 'flex-1 rounded-xl bg-background-neutral-02';

export const ReportDateTimeRow = ({ value, onChange }: { value: Date; onChange: (value: Date) => void }) => {
  const [picker, setPicker] = useState<{ mode: 'date' | 'time'; maximumDate?: Date }>();
  return (
    <View className="flex-row gap-2">
      <Row
        accessibilityLabel="Select report date"
        onPress={() => setPicker({ mode: 'date', maximumDate: new Date() })}
        className={look}
      >
        <Glyph name="calendar" />
        <RowText
          title={value.toLocaleDateString(undefined, { weekday: 'short', month: 'short', day: 'numeric' })}
        />
      </Row>
      <Row
        accessibilityLabel="Select report time"
        onPress={() => setPicker({ mode: 'time' })}
        className={look}
      >
        <Glyph name="clock" />
        <RowText title={value.toLocaleTimeString(undefined, { hour: 'numeric', minute: '2-digit' })} />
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
