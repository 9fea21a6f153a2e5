import { normalize } from '@libs/ui/theme/normalize';
import { type Ref, useState } from 'react';
import { View } from 'react-native';

import { ImageCarouselSlide, SLIDE_HEIGHT } from './ImageCarouselSlide';
import { Pager, type PagerHandle } from './Pager';

interface Props {
  items: readonly { uri: string }[];
  activeSlide: number;
  setActiveSlide: (index: number) => void;
  carouselRef?: Ref<PagerHandle>;
  onImagePress: () => void;
}

/** A record's photos, one at a time. No screen shows it: they use `ImageCarousel`. */
export const SnapImageCarousel = ({
  items,
  activeSlide,
  setActiveSlide,
  carouselRef,
  onImagePress,
}: Props) => {
  const [width, setWidth] = useState(300);
  return (
    <View className="rounded-lg bg-background-neutral-01" style={{ padding: normalize(7) }}>
      <View style={{ height: SLIDE_HEIGHT }} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
        <Pager
          ref={carouselRef}
          items={items}
          width={width}
          initialPage={activeSlide}
          onPage={setActiveSlide}
          renderPage={(item) => (
            <ImageCarouselSlide
              item={item}
              onImagePress={onImagePress}
              activeSlide={activeSlide}
              itemsLength={items.length}
            />
          )}
        />
      </View>
    </View>
  );
};
