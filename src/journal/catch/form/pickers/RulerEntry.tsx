import { convertOuncesToPounds } from '@libs/common/format/conversions';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { plainNumber } from '@libs/common/format/typedNumbers';
import { ConvertedDecimalInput } from '@libs/ui/inputs/ConvertedDecimalInput';
import { cn } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

interface Props {
  text: string;
  label: string;
  unit: string;
  unitClassName?: string;
  unitPlacement?: 'top' | 'bottom';
  /** When the entry is left or saved; with null for what is no number. */
  onEntered: (value: number | null) => void;
}

/** The large number over a ruler, which can be typed too. */
export const RulerEntry = ({
  text,
  label,
  unit,
  unitClassName,
  unitPlacement = 'bottom',
  onEntered,
}: Props) => (
  <View className={cn('flex-row gap-1', unitPlacement === 'top' ? 'items-start' : 'items-end')}>
    <View className="w-28">
      <ConvertedDecimalInput
        accessibilityLabel={label}
        returnKeyType="done"
        selectTextOnFocus
        className="w-full rounded-lg bg-background-neutral-02 px-2 py-1 text-center font-primary-700 text-text-neutral-01"
        style={{ fontSize: 32 }}
        canonicalValue={text}
        {...plainNumber}
        onCanonicalChange={(typed) => onEntered(toFiniteNumber(typed))}
      />
    </View>
    <Text className={cn('font-primary-600 text-lg text-text-neutral-02', unitClassName)}>{unit}</Text>
  </View>
);

interface LbOzProps {
  /** Ounces, as the two others. */
  value: number;
  setValue: (ounces: number) => void;
  maxOunces: number;
}

export const LbOzInput = ({ value, setValue, maxOunces }: LbOzProps) => {
  const { lb, oz } = convertOuncesToPounds(value);
  const enter = (pounds: number, ounces: number) => setValue(Math.min(pounds * 16 + ounces, maxOunces));
  return (
    <View className="flex-row gap-4">
      <RulerEntry text={String(lb)} label="Pounds" unit="lb" onEntered={(pounds) => enter(pounds ?? 0, oz)} />
      <RulerEntry text={String(oz)} label="Ounces" unit="oz" onEntered={(ounces) => enter(lb, ounces ?? 0)} />
    </View>
  );
};
