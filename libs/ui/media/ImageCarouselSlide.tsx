import { CachedImage } from '@libs/ui/display/CachedImage';
import { normalize } from '@libs/ui/theme/normalize';
import { Pressable, View } from 'react-native';

export const SLIDE_HEIGHT = normalize(200, 'height');
const dot = { width: normalize(8), height: normalize(8), borderRadius: normalize(4) };

interface Props {
  item: { uri: string };
  onImagePress: () => void;
  activeSlide: number;
  itemsLength: number;
}

/** One photo under the dots of all. No screen shows it: they use `ImageCarousel`. */
export const ImageCarouselSlide = ({ item, onImagePress, activeSlide, itemsLength }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Photo ${activeSlide + 1} of ${itemsLength}`}
    onPress={onImagePress}
    style={{ width: '100%', paddingHorizontal: 8 }}
  >
    <CachedImage
      source={item}
      contentFit="cover"
      style={{ width: '100%', height: SLIDE_HEIGHT, borderRadius: normalize(8) }}
    />
    <View
      pointerEvents="none"
      style={{
        position: 'absolute',
        bottom: normalize(10, 'height'),
        alignSelf: 'center',
        flexDirection: 'row',
        gap: normalize(8),
        padding: normalize(8),
        borderRadius: normalize(50),
        backgroundColor: 'rgba(0, 0, 0, 0.4)',
      }}
    >
      {Array.from({ length: itemsLength }, (_, index) => (
        <View
          key={index}
          style={[dot, { backgroundColor: '#FFF', opacity: index === activeSlide ? 1 : 0.3 }]}
        />
      ))}
    </View>
  </Pressable>
);
