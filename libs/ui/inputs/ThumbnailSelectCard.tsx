import { cn } from '@libs/ui/cn';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { Pressable, Text } from 'react-native';

interface Props {
  label: string;
  thumbnailUrl?: string | null;
  isSelected: boolean;
  onPress: () => void;
  accessibilityLabel?: string;
}

export const ThumbnailSelectCard = ({
  label,
  thumbnailUrl,
  isSelected,
  onPress,
  accessibilityLabel = `${label} ${isSelected ? 'selected' : 'not selected'}`,
}: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    className={cn(
      'flex-1 items-center justify-center gap-1 rounded-xl border p-2 active:opacity-80',
      isSelected
        ? 'border-background-utilities-teal-chip bg-background-utilities-teal-chip'
        : 'border-border-neutral-02',
    )}
  >
    {thumbnailUrl && <CachedImage source={thumbnailUrl} contentFit="contain" className="h-10 w-16" />}
    <Text className="text-center font-primary-500 text-14 text-text-neutral-01">{label}</Text>
  </Pressable>
);
