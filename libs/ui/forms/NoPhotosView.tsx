import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import { Text } from '@libs/ui/Text';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { Pressable, useWindowDimensions, View } from 'react-native';

interface TileProps {
  icon: MaterialCommunityIconName;
  label: string;
  onPress: () => void;
}

const Tile = ({ icon, label, onPress }: TileProps) => {
  const { colors } = useStyledTheme();
  const side = normalize(110);
  const glyph = Math.min(useWindowDimensions().width / 12, side / 2);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      className="w-2/5 items-center gap-2 active:opacity-70"
    >
      <View
        className="items-center justify-center rounded-md border-2 border-dashed"
        style={{ width: side, height: side, borderColor: colors.lightGray }}
      >
        <View
          className="size-[90%] items-center justify-center rounded-md"
          style={{ backgroundColor: colors.secondary }}
        >
          <MaterialCommunityIcon name={icon} size={glyph} color={colors.alwaysDark} />
        </View>
      </View>
      <Text type="h2" className="px-1 text-center">
        {label}
      </Text>
    </Pressable>
  );
};

interface Props {
  handleGallery: () => void;
  handleCamera: () => void;
  subtext?: string;
}

/** Stands where a form's one photo will be. */
export const NoPhotosView = ({ handleGallery, handleCamera, subtext }: Props) => (
  <View className="items-center gap-3 py-3">
    <View className="w-full flex-row justify-center">
      <Tile icon="image-plus" label="Add Photo" onPress={handleGallery} />
      <Tile icon="camera-plus" label="Take Picture" onPress={handleCamera} />
    </View>
    {!!subtext && <Text>{subtext}</Text>}
  </View>
);
