import { cn } from '@libs/ui/cn';
import { ActivityIndicator, Text, View } from 'react-native';

interface Props {
  label?: string;
  tagText?: string;
  loading?: boolean;
}

/** A short value in a pill, after its label if it has one. No screen shows it: they use `ReviewTag`. */
export const RoundTag = ({ label, tagText, loading = false }: Props) => {
  const pill = (
    <View
      className={cn(
        'min-h-6 shrink items-center justify-center rounded-full px-2.5 py-0.5',
        label ? 'bg-background-brand-01' : 'bg-brand-sky',
      )}
    >
      {loading ? (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="small"
          color="#FFF"
          accessibilityHint="Loading tag..."
          style={{ transform: [{ scale: 0.75 }] }}
        />
      ) : (
        <Text
          className={cn(
            'font-secondary-600 text-xs uppercase',
            // White can't be read on the light pill.
            label ? 'text-text-brand-on-brand-01' : 'text-text-on-accent-01',
          )}
        >
          {tagText}
        </Text>
      )}
    </View>
  );
  if (!label) return pill;
  return (
    <View className="flex-row items-center gap-2">
      <Text className="font-secondary-500 text-xs text-text-neutral-01 opacity-80">{label}</Text>
      {pill}
    </View>
  );
};
