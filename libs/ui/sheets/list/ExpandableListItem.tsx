import { cn } from '@libs/ui/cn';
import { MaterialIcon } from '@libs/ui/icons';
import { ExpandableSection } from '@libs/ui/sections/ExpandableSection';
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';

interface Props {
  label: string;
  leftIcon?: ReactNode;
  defaultExpanded?: boolean;
  className?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row that opens to show more. */
export const ExpandableListItem = ({
  label,
  leftIcon,
  defaultExpanded = false,
  className,
  style,
  children,
}: Props) => {
  const [isExpanded, setExpanded] = useState(defaultExpanded);
  return (
    <View className={cn('bg-background-neutral-01', className)} style={style}>
      <ExpandableSection
        expanded={isExpanded}
        onPress={() => setExpanded(!isExpanded)}
        renderTrigger={({ expanded, onPress }) => (
          <Pressable
            accessibilityRole="button"
            aria-expanded={expanded}
            onPress={onPress}
            className="min-h-12 flex-row items-center gap-3 px-3 py-2.5 active:opacity-70"
          >
            {leftIcon}
            <Text className="flex-1 font-primary-500 text-base text-text-brand-01">{label}</Text>
            <MaterialIcon
              name="expand-more"
              size={24}
              className={cn('text-text-brand-03', expanded && 'rotate-180')}
            />
          </Pressable>
        )}
      >
        {children}
      </ExpandableSection>
    </View>
  );
};
