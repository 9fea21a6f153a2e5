import { cn } from '@libs/ui/cn';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { FormScrollView } from './FormScrollView';

interface Props {
  /** Over the options; the empty text for none. */
  subtitle?: string;
  /** The options, as a rule each a `SelectableItem`. */
  children?: ReactNode;
  /** Asks for notes under the options, together with `onChangeNotes`. */
  showNotes?: boolean;
  notes?: string;
  onChangeNotes?: (text: string) => void;
  notesLabel?: string;
  bottomComponent?: ReactNode;
  /** Of the notes. */
  colorClassname?: string;
}

/** The body of a screen that picks from a list. */
export const SelectorModalLayout = ({
  subtitle = 'Select all that apply',
  children,
  showNotes = false,
  notes,
  onChangeNotes,
  notesLabel = 'Add Notes',
  bottomComponent,
  colorClassname = 'text-text-neutral-01',
}: Props) => {
  const colors = useThemeColors();
  return (
    <View className="flex-1 bg-background-neutral-01 px-4">
      {subtitle !== '' && (
        <Text className="py-2 text-center font-secondary-700 text-2xs tracking-widest text-text-neutral-03 uppercase">
          {subtitle}
        </Text>
      )}
      <FormScrollView bottomSpace={showNotes ? normalize(30, 'height') : 0}>
        {children}
        {showNotes && onChangeNotes && (
          <View className="gap-2 py-3">
            <Text className={cn('font-secondary-700 text-2xs uppercase', colorClassname)}>{notesLabel}</Text>
            <CustomTextInputField
              hideLabel
              noShadow
              multiline
              designType="filled"
              backgroundColor={colors['background-neutral-02']}
              containerStyle={{ borderRadius: normalize(8) }}
              textAlignVertical="top"
              className={colorClassname}
              placeholder="Add Notes"
              accessibilityLabel={notesLabel}
              value={notes}
              onChangeText={onChangeNotes}
            />
          </View>
        )}
        {bottomComponent}
      </FormScrollView>
    </View>
  );
};
