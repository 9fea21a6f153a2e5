import { Button } from '@libs/ui/Button';
import type { ButtonVariant } from '@libs/ui/buttonLooks';
import { cn } from '@libs/ui/cn';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { IonIcon } from '@libs/ui/icons';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useLingering } from './useLingering';

const FIX_ERRORS = 'Please fix the errors above and try again.';

interface Props {
  onSubmit: () => void;
  /** Of the button. Without it, "Save" for a record that is edited and "Submit" for a new one. */
  text?: string;
  isEditing?: boolean;
  disabled?: boolean;
  buttonVariant?: ButtonVariant;
  /** Of the form, by field. */
  errors?: object;
  /** In place of the line about `errors`. */
  errorText?: string;
  secondaryComponent?: ReactNode;
  className?: string;
  style?: StyleProp<ViewStyle>;
}

/** Lies over the end of a form, which must leave room for it. */
export const SaveFooterV2 = ({
  onSubmit,
  text,
  isEditing = false,
  disabled,
  buttonVariant = 'primary-01',
  errors,
  errorText,
  secondaryComponent,
  className,
  style,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const hasErrors = !!errors && Object.keys(errors).length > 0;
  const problem = useLingering(errorText || (hasErrors ? FIX_ERRORS : undefined));
  return (
    <View
      className={cn(
        'absolute inset-x-0 bottom-0 gap-2 rounded-t-2xl bg-background-neutral-01 px-4 pt-3',
        className,
      )}
      style={[{ paddingBottom: bottom + 16 }, style]}
    >
      <Button variant={buttonVariant} disabled={disabled} onPressIn={commitOpenEdits} onPress={onSubmit}>
        <Button.Text>{text || (isEditing ? 'Save' : 'Submit')}</Button.Text>
      </Button>
      {problem && problem !== FIX_ERRORS && (
        <View className="flex-row items-center justify-center gap-1">
          <IonIcon name="warning" size={20} className="text-icon-danger-02" />
          <ErrorText className="shrink text-center underline">{problem}</ErrorText>
        </View>
      )}
      {problem === FIX_ERRORS && <ErrorText className="text-center">{problem}</ErrorText>}
      {secondaryComponent}
    </View>
  );
};
