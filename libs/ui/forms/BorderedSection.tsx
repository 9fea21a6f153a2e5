import { cn } from '@libs/ui/cn';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

interface Props {
  title?: string;
  description?: string;
  error?: boolean;
  children: ReactNode;
}

export const BorderedSection = ({ title, description, error, children }: Props) => (
  <View
    className={cn(
      'gap-2 rounded-lg border-2 p-3',
      error ? 'border-border-danger-01' : 'border-border-neutral-04',
    )}
  >
    {title && <Text className="font-primary-600 text-15 text-text-neutral-02">{title}</Text>}
    {description && <Text className="font-secondary-500 text-13 text-text-neutral-03">{description}</Text>}
    {children}
  </View>
);
