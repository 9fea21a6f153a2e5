import { formatDistance, type UnitSystem } from '@libs/common/format/measures';
import { numberWithCommas } from '@libs/common/format/numbers';
import { useUnitSystem } from '@libs/common/units';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { pictureFiles } from '@libs/ui/assets/pictureFiles';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { thumbnailOf } from '@libs/ui/display/ImageHeader';
import { IonIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { Pressable, Text, View } from 'react-native';

import { AnimatedBookmark } from '@/waters/detail/AnimatedBookmark';
import { stillPictureOf } from '@/waters/model/stillPicture';

import type { ListedWater } from './useWaterPages';

const lengthText = (miles: number, system: UnitSystem) => {
  const { value, unit } = formatDistance(miles, system);
  return `${numberWithCommas(system === 'metric' ? Number(value) : miles)} ${unit}`;
};

const subtitleOf = ({ states, length, waterType }: ListedWater, system: UnitSystem) =>
  [...(states ?? []), waterType !== 'STILL_WATER' && Number(length) > 0 && lengthText(Number(length), system)]
    .filter(Boolean)
    .join('\u00A0•\u00A0');

export interface CardProps {
  water: ListedWater;
  isFavorite: boolean;
  handlePress: () => void;
  /** False when it failed. */
  handleFavorite: () => Promise<boolean>;
  handleDownload: () => void;
}

export const Card = ({ water, isFavorite, handlePress, handleFavorite, handleDownload }: CardProps) => {
  const hasThumbnails = useAmplitudeFeatureFlag('s3-thumbnails');
  const { system } = useUnitSystem();
  const photo = water.imagesV2?.[0]?.uri;
  const picture = photo && hasThumbnails ? thumbnailOf(photo) : photo;
  return (
    // Screen readers press the name: a button can't hold other buttons.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={handlePress}
      className="mb-4 rounded-lg bg-background-neutral-02 shadow-sm active:opacity-80"
      style={{ minHeight: normalize(240, 'height') }}
    >
      <CachedImage
        source={picture || stillPictureOf(water, 'satellite-v9', 12) || pictureFiles['emptyState.png']}
        placeholder={pictureFiles['emptyState.png']}
        placeholderContentFit="cover"
        contentFit="cover"
        style={{
          width: '100%',
          height: normalize(140, 'height'),
          borderTopLeftRadius: 8,
          borderTopRightRadius: 8,
        }}
      />
      <View className="p-4">
        <View className="flex-row items-center">
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Navigate map to ${water.name}.`}
            onPress={handlePress}
            className="flex-1"
          >
            <Text numberOfLines={2} className="font-primary-700 text-18 text-text-neutral-01">
              {water.name}
            </Text>
          </Pressable>
          <AnimatedBookmark isFavorite={isFavorite} handlePress={handleFavorite} />
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`Download a map of ${water.name}.`}
            onPress={handleDownload}
            className="-mr-2 size-11 items-center justify-center active:opacity-60"
          >
            <IonIcon name="download-outline" size={26} className="text-text-neutral-03" />
          </Pressable>
        </View>
        <Text className="font-secondary-500 text-14 text-text-neutral-02">{subtitleOf(water, system)}</Text>
      </View>
    </Pressable>
  );
};
