import { ScrollView, Text, useWindowDimensions, View } from 'react-native';

import type { EmptyStateSlide } from './EmptyStateSlide';

/** What the texts and the buttons below them need. */
const TEXT_HEIGHT = 430;

interface Props {
  slide: EmptyStateSlide;
  /** Kept free for what lies over its lower end. */
  bottomSpace: number;
}

export const EmptyStateSlideView = ({ slide, bottomSpace }: Props) => {
  const { imageComponent: Illustration, title, description, optionalDescription } = slide;
  const { height, fontScale } = useWindowDimensions();
  const pictureHeight = Math.min(Math.max(height - TEXT_HEIGHT * fontScale, 120), 320);
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottomSpace }}
    >
      <Illustration resizeMode="contain" style={{ width: '100%', height: pictureHeight }} />
      <View className="items-center gap-3 px-6 pt-4">
        <Text
          accessibilityRole="header"
          className="text-center font-primary-700 text-26 leading-tight text-text-neutral-01"
        >
          {title}
        </Text>
        <Text className="text-center font-secondary-500 text-17 text-text-neutral-01">{description}</Text>
        {(optionalDescription || slide.optionalDescriptionSupplement) && (
          <View className="gap-1">
            {optionalDescription && (
              <Text className="text-center font-secondary-500 text-12 text-text-neutral-01">
                {optionalDescription}
              </Text>
            )}
            {slide.optionalDescriptionSupplement}
          </View>
        )}
      </View>
    </ScrollView>
  );
};
