import { Dropdown as KitDropdown } from '@libs/ui/inputs/dropdown/Dropdown';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';

/** One of several options, beside its label. No page shows it: they have switches. */
export const Dropdown = ({ label, ...field }: ComponentProps<typeof KitDropdown> & { label?: string }) => {
  const colors = useThemeColors();
  const text = { fontFamily: 'Figtree-SemiBold', fontSize: normalize(16), color: colors['text-neutral-02'] };
  return (
    <View className="min-h-13 flex-row items-center gap-3 rounded-xl bg-background-neutral-02 px-3">
      {!!label && <Text className="font-primary-700 text-14 text-text-neutral-01">{label}</Text>}
      <KitDropdown
        accessibilityLabel={label}
        checkStyle={{ fontSize: 12, color: colors['icon-success-01'] }}
        optionLabelStyle={text}
        selectedItemStyle={[text, !!label && { textAlign: 'right' }]}
        {...field}
      />
    </View>
  );
};
