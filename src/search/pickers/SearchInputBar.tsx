import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { cn, MaterialCommunityIcon, useThemeColors } from '@libs/ui/UiKit';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

/** The field over a picker's list. */
export const SearchInputBar = ({
  className,
  placeholder = 'Search',
  ...field
}: ComponentProps<typeof PlainTextInput>) => {
  const colors = useThemeColors();
  return (
    <View className={cn('flex-row items-center gap-1 rounded-xl bg-background-neutral-02 pl-3', className)}>
      <MaterialCommunityIcon name="magnify" size={22} color={colors['icon-neutral-02']} />
      <PlainTextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors['text-neutral-03']}
        autoCorrect={false}
        clearButtonMode="while-editing"
        underlineColorAndroid="transparent"
        className="h-11 px-2 py-0 font-secondary-500 text-text-neutral-01"
        style={{ fontSize: 17, lineHeight: 22 }}
        {...field}
      />
    </View>
  );
};
