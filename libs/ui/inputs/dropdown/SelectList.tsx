import { FontAwesome } from '@libs/ui/icons';
import { ModalWindow } from '@libs/ui/modals/ModalWindow';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { type ReactNode, useRef } from 'react';
import { Pressable, ScrollView, type StyleProp, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface SelectOption {
  label: string;
  value: string;
  disabled?: boolean;
}

export interface SelectListLook {
  emptyListMessage?: string;
  /** Also its size. */
  checkStyle?: StyleProp<TextStyle>;
  optionLabelStyle?: StyleProp<TextStyle>;
  renderOption?: (option: SelectOption, state: { selected: boolean; disabled: boolean }) => ReactNode;
}

interface Props extends SelectListLook {
  title: string;
  options: readonly SelectOption[];
  value?: string | null;
  onChoose: (value: string) => void;
  onClose: () => void;
}

export const SelectList = ({
  title,
  options,
  value,
  onChoose,
  onClose,
  emptyListMessage = 'No results found',
  checkStyle,
  optionLabelStyle,
  renderOption,
}: Props) => {
  const { colors, fontSizes } = useStyledTheme();
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  return (
    <ModalWindow aria-label="Options" onRequestClose={onClose}>
      <View className="flex-1 justify-end">
        <Pressable aria-hidden tabIndex={-1} className="absolute inset-0 bg-black/50" onPress={onClose} />
        <View
          role="radiogroup"
          aria-label={title}
          className="max-h-1/2 overflow-hidden rounded-t-2xl"
          style={{ backgroundColor: colors.light }}
        >
          <ScrollView ref={scroll} contentContainerStyle={{ paddingVertical: 8, paddingBottom: bottom + 8 }}>
            {options.length === 0 && (
              <Text center style={{ padding: normalize(24) }}>
                {emptyListMessage}
              </Text>
            )}
            {options.map((option) => {
              const selected = option.value === value;
              const disabled = option.disabled ?? false;
              return (
                <Pressable
                  key={option.value}
                  role="radio"
                  accessibilityLabel={option.label}
                  aria-checked={selected}
                  disabled={disabled}
                  onPress={() => onChoose(option.value)}
                  // Opens where the choice stands.
                  onLayout={({ nativeEvent: { layout } }) => {
                    if (selected) scroll.current?.scrollTo({ y: layout.y - layout.height, animated: false });
                  }}
                  className="min-h-12 flex-row items-center justify-between gap-3 px-5 py-2 active:opacity-60"
                  style={disabled && { opacity: 0.4 }}
                >
                  {renderOption?.(option, { selected, disabled }) ?? (
                    <Text style={[{ fontSize: fontSizes.medium }, optionLabelStyle]}>{option.label}</Text>
                  )}
                  {selected && (
                    <FontAwesome name="check" className="text-16 text-icon-brand-01" style={checkStyle} />
                  )}
                </Pressable>
              );
            })}
          </ScrollView>
        </View>
      </View>
    </ModalWindow>
  );
};
