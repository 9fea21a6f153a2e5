import { cn } from '@libs/ui/cn';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props {
  className?: string;
  children?: ReactNode;
}

export const Section = ({ className, children }: Props) => (
  <View className={cn('gap-3', className)}>{children}</View>
);

const heading =
  (look: string) =>
  ({ className, children }: Props) => (
    <Text accessibilityRole="header" className={cn('text-text-neutral-01', look, className)}>
      {children}
    </Text>
  );

export const SectionHeader = heading('font-primary-700 text-md');
/** Over a group of controls. */
export const SectionDescription = heading('font-secondary-700 text-2xs uppercase');
/** Over a group of rows within a section. */
export const SubSectionHeader = heading('font-secondary-700 text-sm');
