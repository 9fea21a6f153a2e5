import { capitalize } from '@libs/common/format/texts';
import { AnimatedTagButton } from '@libs/ui/buttons/AnimatedTagButton';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { useCommitOnSave } from '@libs/ui/inputs/openEdits';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useRef, useState } from 'react';
import { View } from 'react-native';

interface CustomTagProps {
  itemType?: string;
  onDone: (text: string) => void;
}

const CustomTag = ({ itemType, onDone }: CustomTagProps) => {
  const colors = useThemeColors();
  const [text, setText] = useState('');
  const isDone = useRef(false);
  const finish = () => {
    if (isDone.current) return;
    isDone.current = true;
    onDone(text);
  };
  useCommitOnSave(finish, !!text);
  return (
    <CustomTextInputField
      autoFocus
      isBottomSheet
      hideLabel
      placeholder={['New', itemType].filter(Boolean).join(' ')}
      value={text}
      onChangeText={setText}
      // Also when the field is left without the keyboard's own key.
      onBlur={finish}
      containerStyle={{
        width: normalize(150),
        height: 'auto',
        minHeight: 0,
        borderWidth: normalize(2),
        borderColor: colors['background-neutral-04'],
        borderRadius: normalize(34),
      }}
      style={{
        fontSize: 14,
        paddingHorizontal: normalize(12),
        paddingVertical: normalize(6, 'height'),
      }}
    />
  );
};

interface Props {
  tags: readonly string[];
  values?: readonly string[];
  onPress: (tag: string) => void;
  disabled?: boolean;
  error?: string;
  /** Offers "+ Other". The caller adds the new tag to both lists. */
  allowCustomInput?: boolean;
  /** What a tag is here, such as "feature". */
  itemType?: string;
  onAddCustomTag?: (tag: string) => void;
}

export const TagInputs = ({
  tags,
  values = [],
  onPress,
  disabled,
  error,
  allowCustomInput = false,
  itemType,
  onAddCustomTag,
}: Props) => {
  const [isAdding, setAdding] = useState(false);
  const add = (text: string) => {
    setAdding(false);
    if (text.trim()) onAddCustomTag?.(capitalize(text.trim()));
  };
  return (
    <View className="w-full gap-2">
      <View className="flex-row flex-wrap items-center gap-2">
        {tags.map((tag) => (
          <AnimatedTagButton
            key={tag}
            text={tag}
            value={values.includes(tag)}
            disabled={disabled}
            onPress={onPress}
          />
        ))}
        {allowCustomInput &&
          (isAdding ? (
            <CustomTag itemType={itemType} onDone={add} />
          ) : (
            <AnimatedTagButton
              accessibilityRole="button"
              aria-checked={undefined}
              text="+ Other"
              disabled={disabled}
              onPress={() => setAdding(true)}
            />
          ))}
      </View>
      {error && <ErrorText className="text-center font-secondary-regular text-12">{error}</ErrorText>}
    </View>
  );
};
