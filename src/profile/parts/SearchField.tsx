import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { FontAwesome, useThemeColors } from '@libs/ui/UiKit';
import { Pressable, View } from 'react-native';

interface Props {
  value: string;
  placeholder: string;
  accessibilityLabel: string;
  onChangeText: (text: string) => void;
}

/** Narrows down the list beneath it. */
export const SearchField = (props: Props) => (
  <View className="mx-4 my-3 flex-row items-center gap-2 rounded-xl bg-background-neutral-02 px-3">
    <FontAwesome name="magnifying-glass" className="text-14 text-icon-neutral-03" />
    <PlainTextInput
      {...props}
      autoCapitalize="none"
      autoCorrect={false}
      placeholderTextColor={useThemeColors()['text-neutral-04']}
      className="h-11 font-secondary text-16 text-text-neutral-01"
    />
    {!!props.value && (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Clear filter"
        hitSlop={10}
        className="size-6 items-center justify-center"
        onPress={() => props.onChangeText('')}
      >
        <FontAwesome name="xmark" className="text-icon-neutral-03" />
      </Pressable>
    )}
  </View>
);
