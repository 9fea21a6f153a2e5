import { cn } from '@libs/ui/UiKit';
import { Children, isValidElement, type ReactNode } from 'react';
import { Text, View } from 'react-native';

interface CardProps {
  className?: string;
  lineClassName?: string;
  children: ReactNode;
}

/** Rows in a rounded box, with a line between each two. */
export const Card = ({ className, lineClassName = 'border-border-neutral-04', children }: CardProps) => (
  <View className={cn('overflow-hidden rounded-xl bg-background-neutral-02', className)}>
    {Children.toArray(children)
      .filter(isValidElement)
      .map((row, index) => (
        <View key={row.key} className={cn(index > 0 && 'border-t', lineClassName)}>
          {row}
        </View>
      ))}
  </View>
);

interface SectionProps {
  title: ReactNode;
  testID?: string;
  /** At the title's right. */
  action?: ReactNode;
  children: ReactNode;
}

export const Titled = ({ title, testID, action, children }: SectionProps) => (
  <View className="gap-2">
    <View className="flex-row items-center justify-between">
      <Text
        accessibilityRole="header"
        testID={testID}
        className="shrink font-primary-600 text-18 text-text-neutral-01"
      >
        {title}
      </Text>
      {action}
    </View>
    {children}
  </View>
);
