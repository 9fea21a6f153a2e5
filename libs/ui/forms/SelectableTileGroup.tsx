import { cn } from '@libs/ui/cn';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { Pressable, Text, View } from 'react-native';

interface Props<Value extends string | number> {
  options: readonly { value: Value; label?: string }[];
  /** Must be of the options' own type: the text "3" is not the number 3. */
  selectedValue?: Value | null;
  /** Also for the tile that is chosen already. */
  onSelect: (value: Value) => void;
  error?: string;
  valueColorClassname?: string;
  /** Of the chosen tile's value. */
  selectedColorClassname?: string;
  selectedBgColorClassname?: string;
  labelColorClassname?: string;
}

/** A score: a row of tiles with a caption under each. */
export const SelectableTileGroup = <Value extends string | number>({
  options,
  selectedValue,
  onSelect,
  error,
  valueColorClassname = 'text-text-brand-01',
  selectedBgColorClassname,
  // The brand's colour can't be read on the accent.
  selectedColorClassname = selectedBgColorClassname ? undefined : 'text-text-on-accent-01',
  labelColorClassname = 'text-text-neutral-02',
}: Props<Value>) => (
  <View className="gap-2">
    <View role="radiogroup" className="flex-row gap-2">
      {options.map(({ value, label }) => {
        const isSelected = value === selectedValue;
        return (
          <Pressable
            key={value}
            accessibilityRole="radio"
            accessibilityLabel={label ? `${value}, ${label}` : String(value)}
            aria-checked={isSelected}
            onPress={() => onSelect(value)}
            className="max-w-24 flex-1 items-center gap-1 active:opacity-80"
          >
            <View
              className={cn(
                'aspect-square w-full items-center justify-center rounded-lg',
                isSelected
                  ? (selectedBgColorClassname ?? 'bg-background-accent-01')
                  : 'bg-background-neutral-03',
              )}
            >
              <Text
                className={cn(
                  'font-primary-700 text-lg',
                  valueColorClassname,
                  isSelected && selectedColorClassname,
                )}
              >
                {value}
              </Text>
            </View>
            {label && (
              <Text
                numberOfLines={2}
                // On a small phone a long word is wider than its tile.
                style={{ maxWidth: '155%' }}
                className={cn('-mx-3 text-center font-secondary-700 text-3xs uppercase', labelColorClassname)}
              >
                {label}
              </Text>
            )}
          </Pressable>
        );
      })}
    </View>
    {error && <ErrorText>{error}</ErrorText>}
  </View>
);
