import { EmptyStateIconImg, EmptyStateImg } from '@libs/ui/assets/ImageAssets';
import { cn } from '@libs/ui/cn';
import { normalize } from '@libs/ui/theme/normalize';
import { theme } from '@libs/ui/theme/palette';
import type { ComponentProps } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';

interface Props extends ComponentProps<typeof View> {
  height?: number;
  loading?: boolean;
  /** Not scaled. */
  borderRadius?: number;
}

/** Stands where a water or a place has no picture yet. */
export const ImagePlaceholder = ({
  height = 140,
  loading = false,
  borderRadius = 0,
  className,
  ...props
}: Props) => (
  <View
    className={cn('relative overflow-hidden', className)}
    style={{ height: normalize(height, 'height'), borderRadius }}
    {...props}
  >
    <EmptyStateImg
      accessible
      accessibilityLabel="No picture"
      accessibilityRole="image"
      resizeMode="cover"
      style={{ width: '100%', height: '100%', borderRadius }}
    />
    <View className="absolute inset-0 items-center justify-center gap-1">
      {loading ? (
        <ActivityIndicator
          accessibilityLabel="Loading"
          accessibilityHint="Loading image"
          color={theme.colors.neutrals['01']}
        />
      ) : (
        <>
          <EmptyStateIconImg
            aria-hidden
            resizeMode="contain"
            style={{ width: normalize(40), height: normalize(40, 'height') }}
          />
          <Text className="font-secondary-700 text-xs tracking-wider text-white/90 uppercase">
            Images coming soon
          </Text>
        </>
      )}
    </View>
  </View>
);
