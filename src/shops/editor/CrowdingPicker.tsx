import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/UiKit';
import { Pressable, Text, View } from 'react-native';

import { Caption } from '@/shops/parts/fields';
import { Glyph, Row } from '@/shops/parts/rows';

/** Of the levels from 1 on. */
const labels = ['Solitude', 'Few', 'Some', 'Many', 'Crowded'];

interface Props {
  value: number | null;
  onChange: (level: number) => void;
}

export const CrowdingPicker = ({ value, onChange }: Props) => (
  <Row className="min-h-16 flex-wrap">
    <Glyph name="user-group" />
    <View className="min-w-24 flex-1 gap-0.5">
      <Caption>Crowding</Caption>
      {value !== null && (
        <Text className="font-secondary-600 text-15 text-text-neutral-01">{labels[value - 1]}</Text>
      )}
    </View>
    {/* On a small phone they stand below the words. */}
    <View className="ml-auto flex-row gap-3">
      {labels.map((label, index) => (
        <Pressable
          key={label}
          accessibilityRole="button"
          accessibilityLabel={`Crowding level ${index + 1}`}
          {...choiceState(value === index + 1)}
          hitSlop={6}
          onPress={() => onChange(index + 1)}
          className={cn(
            'size-6 rounded-full border-2',
            index < (value ?? 0) ? 'border-icon-accent-01 bg-icon-accent-01' : 'border-icon-neutral-03',
          )}
        />
      ))}
    </View>
  </Row>
);
