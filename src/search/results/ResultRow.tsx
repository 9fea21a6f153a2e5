import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/UiKit';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

interface RowProps {
  /** Without it the row only shows. */
  onPress?: () => void;
  isSelected?: boolean;
  className?: string;
  children: ReactNode;
}

/** The frame of every row in a list of results. */
export const ResultRow = ({ onPress, isSelected, className, children }: RowProps) => {
  const look = cn(
    'min-h-14 w-full flex-row items-center gap-3 bg-background-neutral-02 px-3 py-2.5',
    className,
  );
  if (!onPress) return <View className={look}>{children}</View>;
  return (
    <Pressable
      role="button"
      {...choiceState(isSelected)}
      className={cn(look, 'active:opacity-70')}
      onPress={onPress}
    >
      {children}
    </Pressable>
  );
};

interface TextsProps {
  title?: string | null;
  titleLines?: number;
  titleClassName?: string;
  subtitle?: string | null;
  /** As many as it needs without it. */
  subtitleLines?: number;
  /** A further line. */
  children?: ReactNode;
}

export const ResultTexts = ({
  title,
  titleLines = 2,
  titleClassName,
  subtitle,
  subtitleLines,
  children,
}: TextsProps) => (
  <View className="flex-1 gap-0.5">
    <Text
      numberOfLines={titleLines}
      className={cn('font-secondary-600 text-16 text-text-neutral-01', titleClassName)}
    >
      {title}
    </Text>
    <ResultDetail text={subtitle} lines={subtitleLines} />
    {children}
  </View>
);

export const ResultDetail = ({ text, lines }: { text?: string | null; lines?: number }) =>
  text ? (
    <Text numberOfLines={lines} className="font-secondary-500 text-13 text-text-neutral-03">
      {text}
    </Text>
  ) : null;
