import { SteppedSlider } from '@libs/ui/inputs/SteppedSlider';
import { Text, View } from 'react-native';

import { useFormField } from './useFormField';

interface Props {
  /** The form's field: a whole number from 1 to `stops`, or 0 for no answer yet. */
  name: string;
  stops: number;
  leftLabel?: string;
  rightLabel?: string;
  /** What screen readers say for each value; without it the ends have words, and the steps between them numbers. */
  valueTexts?: Record<number, string>;
  disabled?: boolean;
}

const end = 'shrink font-secondary-700 text-2xs text-text-neutral-03 uppercase';

/** A scale between two words. What is wrong with the field, its caller shows. */
export const LabeledSlider = ({ name, stops, leftLabel, rightLabel, valueTexts, disabled }: Props) => {
  const { field } = useFormField(name, 1);
  const value = Number(field.value) || 0;
  const ends: Record<number, string | undefined> = { 1: leftLabel, [stops]: rightLabel };
  return (
    <View className="w-full">
      <SteppedSlider
        value={value}
        valueText={(valueTexts ?? ends)[value]}
        stops={stops}
        disabled={disabled}
        accessibilityLabel={[leftLabel, rightLabel].filter(Boolean).join(' to ')}
        onChange={field.onChange}
      />
      <View className="flex-row justify-between gap-4">
        <Text className={end}>{leftLabel}</Text>
        <Text className={end}>{rightLabel}</Text>
      </View>
    </View>
  );
};
