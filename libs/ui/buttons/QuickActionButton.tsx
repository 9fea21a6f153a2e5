import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ReactNode } from 'react';
import { ActivityIndicator, Pressable, Text } from 'react-native';

interface Props {
  label: string;
  icon: ReactNode;
  onPress?: () => void;
  accessibilityLabel?: string;
  loading?: boolean;
}

/** A tile of a `QuickActionButtonList`. */
export const QuickActionButton = ({ label, icon, onPress, accessibilityLabel = label, loading }: Props) => {
  const colors = useThemeColors();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      onPress={onPress}
      className="min-h-14 flex-1 items-center justify-center gap-1 rounded-lg bg-background-neutral-03 px-1 py-2"
    >
      {loading ? (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="small"
          accessibilityHint="Loading..."
          color={colors['text-neutral-01']}
        />
      ) : (
        icon
      )}
      <Text numberOfLines={1} className="font-secondary-700 text-12 text-text-neutral-01">
        {label}
      </Text>
    </Pressable>
  );
};
