import { cn } from '@libs/ui/cn';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { ErrorIdContext } from '@libs/ui/inputs/textField/ErrorIdContext';
import { rowLook } from '@libs/ui/rowLook';
import { type ReactNode, useId } from 'react';
import { Text, View } from 'react-native';

interface Props {
  /** A line in a box with others, without a background of its own. */
  inline?: boolean;
  /** What is wrong with the field. */
  error?: string;
  className?: string;
  children: ReactNode;
}

/** What the rows of a form have in common. */
export const FormRow = ({ inline = false, error, className, children }: Props) => {
  const errorId = useId();
  return (
    <View className={cn(rowLook(inline), className)}>
      <ErrorIdContext value={error && errorId}>{children}</ErrorIdContext>
      {error && <ErrorText id={errorId}>{error}</ErrorText>}
    </View>
  );
};

interface LabelProps {
  className?: string;
  children: ReactNode;
}

export const FormRowLabel = ({ className, children }: LabelProps) => (
  <Text className={cn('shrink font-secondary-700 text-sm text-text-neutral-01', className)}>{children}</Text>
);
