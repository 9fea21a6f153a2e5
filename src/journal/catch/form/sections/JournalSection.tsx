import { Section, SectionHeader } from '@libs/ui/forms/FormKit';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface SectionProps {
  /** While the catch is saved. */
  disabled: boolean;
}

interface Props {
  title: string;
  /** At the right of the title. */
  action?: ReactNode;
  children: ReactNode;
}

export const JournalSection = ({ title, action, children }: Props) => (
  <Section className="p-4">
    <View className="flex-row flex-wrap items-center justify-between gap-2">
      <SectionHeader>{title}</SectionHeader>
      {action}
    </View>
    {children}
  </Section>
);
