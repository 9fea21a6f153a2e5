import { cn } from '@libs/ui/cn';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { rowLook } from '@libs/ui/rowLook';
import type { ReactNode } from 'react';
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
export const FormRow = ({ inline = false, error, className, children }: Props) => (
  <View className={cn(rowLook(inline), className)}>
    {children}
    {error && <ErrorText>{error}</ErrorText>}
  </View>
);

interface LabelProps {
  className?: string;
  children: ReactNode;
}

export const FormRowLabel = ({ className, children }: LabelProps) => (
  <Text className={cn('font-secondary-700 text-sm text-text-neutral-01', className)}>{children}</Text>
);
