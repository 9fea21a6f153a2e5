import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import type { ComponentProps } from 'react';
import { ActivityIndicator, Pressable, Text, View } from 'react-native';

interface Props extends ComponentProps<typeof AvatarDisplay> {
  /** At the picture's edge, such as "Edit". */
  badge: string;
  accessibilityLabel: string;
  isUploading: boolean;
  onPress: () => void;
}

/** The user's own picture, to change it. */
export const AvatarButton = ({ badge, accessibilityLabel, isUploading, onPress, ...avatar }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    aria-busy={isUploading}
    onPress={onPress}
    className="self-center rounded-full active:opacity-80"
  >
    <AvatarDisplay {...avatar} />
    {isUploading ? (
      <View className="absolute inset-0 items-center justify-center rounded-full bg-black/50">
        <ActivityIndicator accessibilityLabel="Loading" color="#FFFFFF" />
      </View>
    ) : (
      <View className="absolute right-0 bottom-0 size-9 items-center justify-center rounded-full border-2 border-background-neutral-01 bg-background-neutral-04">
        <Text className="font-secondary-600 text-12 text-text-neutral-01">{badge}</Text>
      </View>
    )}
  </Pressable>
);
