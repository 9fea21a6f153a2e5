import type { Picture } from '@libs/ui/assets/picture';
import { useState } from 'react';
import { View } from 'react-native';

interface Props {
  Img: Picture;
  /** Width by height, for the space that is kept until the picture has told its own. */
  fallbackAspectRatio?: number;
}

/** A legend over the full width, as high as its picture wants to be. */
export const LegendImage = ({ Img, fallbackAspectRatio = 7.4 }: Props) => {
  const [ratio, setRatio] = useState<number>();
  return (
    <View className="w-full" style={{ aspectRatio: ratio ?? fallbackAspectRatio }}>
      <Img
        accessibilityLabel="Legend"
        resizeMode="contain"
        style={{ width: '100%', height: '100%', opacity: ratio ? 1 : 0 }}
        onLoad={({ nativeEvent: { source } }) => {
          if (source.width && source.height) setRatio(source.width / source.height);
        }}
      />
    </View>
  );
};
