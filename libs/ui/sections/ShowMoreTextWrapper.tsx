import { cn } from '@libs/ui/cn';
import { type ReactNode, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

interface Props {
  children: ReactNode;
  /** Shown while collapsed. */
  numberOfLines?: number;
  className?: string;
  textClassName?: string;
  /** Clamped for good. */
  disabled?: boolean;
  selectable?: boolean;
  onExpand?: () => void;
}

export const ShowMoreTextWrapper = ({
  children,
  numberOfLines = 2,
  className,
  textClassName,
  disabled = false,
  selectable,
  onExpand,
}: Props) => {
  const [isExpanded, setExpanded] = useState(false);
  const toggle = () => {
    setExpanded(!isExpanded);
    if (!isExpanded) onExpand?.();
  };
  return (
    <View className={className}>
      <Text
        numberOfLines={isExpanded ? undefined : numberOfLines}
        selectable={selectable}
        className={cn('font-secondary-500 text-16 text-text-neutral-02', textClassName)}
      >
        {children}
      </Text>
      {!disabled && (
        <Pressable
          accessibilityRole="button"
          aria-expanded={isExpanded}
          hitSlop={8}
          onPress={toggle}
          className="self-end active:opacity-70"
        >
          <Text className="font-secondary-700 text-14 text-text-accent-01 underline">
            {isExpanded ? 'Show Less' : 'Show More'}
          </Text>
        </Pressable>
      )}
    </View>
  );
};
