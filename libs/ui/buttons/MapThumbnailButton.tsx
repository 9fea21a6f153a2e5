import { MaterialCommunityIcon } from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

export const OpenInMapButton = () => {
  const { colors } = useStyledTheme();
  return (
    <View
      pointerEvents="none"
      className="absolute z-999 flex-row items-center justify-center bg-black/75"
      style={{
        right: normalize(10),
        bottom: normalize(10),
        gap: normalize(5),
        paddingHorizontal: normalize(8),
        paddingVertical: normalize(4, 'height'),
        borderRadius: normalize(4),
      }}
    >
      <MaterialCommunityIcon name="map-outline" size={normalize(20)} color={colors.alwaysLight} />
      <Text type="p1" bold color="alwaysLight">
        Open in Map
      </Text>
    </View>
  );
};

interface Props {
  /** As a rule a small map of the place. */
  children: ReactNode;
  onPress: () => void;
  showOpenButton?: boolean;
}

export const MapThumbnailButton = ({ children, onPress, showOpenButton = true }: Props) => (
  <View className="w-full flex-row">
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Open in Map"
      onPress={onPress}
      className="w-full overflow-hidden bg-background-neutral-02 active:opacity-80"
      style={{ height: normalize(200, 'height'), borderRadius: normalize(8) }}
    >
      {showOpenButton && <OpenInMapButton />}
      {children}
    </Pressable>
  </View>
);
