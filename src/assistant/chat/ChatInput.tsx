import { cn } from '@libs/ui/cn';
import { MaterialIcon } from '@libs/ui/icons';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Pressable, View } from 'react-native';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  onSendPress: () => void;
  placeholder: string;
  editable?: boolean;
  /** The button stands inside the field, and is quieter. */
  isCompact?: boolean;
}

/** Where a question is typed. */
export const ChatInput = ({ onSendPress, editable = true, isCompact = false, ...field }: Props) => {
  const colors = useThemeColors();
  const canSend = editable && !!field.value.trim();
  const ready = colors[isCompact ? 'text-neutral-02' : 'text-accent-01'];
  const send = (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Send"
      disabled={!canSend}
      onPress={onSendPress}
      className={cn(
        'size-11 items-center justify-center active:opacity-70',
        !canSend && !isCompact && 'opacity-30',
      )}
    >
      <MaterialIcon
        name="send"
        size={isCompact ? 20 : 24}
        color={canSend ? ready : colors['icon-neutral-03']}
      />
    </Pressable>
  );
  return (
    <View className="flex-row items-center gap-1 px-4 py-2">
      <View className="flex-1">
        <CustomTextInputField
          {...field}
          designType="filled"
          hideLabel
          noShadow
          autoCapitalize="sentences"
          backgroundColor={colors['background-neutral-03']}
          placeHolderTextColor={colors['icon-neutral-03']}
          containerStyle={{ minHeight: 44 }}
          disabled={!editable}
          returnKeyType="send"
          onSubmitEditing={() => canSend && onSendPress()}
          right={isCompact && send}
        />
      </View>
      {!isCompact && send}
    </View>
  );
};
