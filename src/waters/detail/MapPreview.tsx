import { pictureFiles } from '@libs/ui/assets/pictureFiles';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { Spinner } from '@libs/ui/display/Spinner';
import { IonIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { Pressable, Text, View } from 'react-native';

import { stillPictureOf } from '@/waters/model/stillPicture';
import type { Water } from '@/waters/model/Water';

import { DetailSection } from './DetailSection';

const LABEL = 'View Map + Points of Interest';

interface Props {
  water: Water;
  isLoading: boolean;
  handleMapPress: () => void;
}

/** A still of the map around a water, which opens the map. The server's record brings the shape that it waits for. */
export const MapPreview = ({ water, isLoading, handleMapPress }: Props) => {
  const picture = water.geometry ? stillPictureOf(water, 'streets-v11', 13) : undefined;
  return (
    <DetailSection title="Explore Map">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={LABEL}
        onPress={handleMapPress}
        className="items-center overflow-hidden rounded-lg pb-3 active:opacity-80"
        style={{ height: normalize(210, 'height') }}
      >
        <CachedImage
          source={picture ?? pictureFiles['mapPreviewPlaceholder.png']}
          contentFit="cover"
          style={{ position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }}
        />
        <View className="flex-1 items-center justify-center gap-1">
          {!water.geometry && isLoading && <Spinner size="large" label="Preview is loading." />}
          {!!water.geometry && !picture && (
            <>
              <IonIcon name="map-sharp" size={normalize(34)} color="#122320" />
              <Text className="font-secondary-700 text-12 text-[#122320] uppercase opacity-70">
                Map Thumbnail coming soon
              </Text>
            </>
          )}
        </View>
        <View className="w-[90%] flex-row items-center justify-between rounded-lg border border-text-brand-01 bg-background-neutral-01 px-3 py-2">
          <Text className="shrink font-primary-600 text-15 text-text-brand-01">{LABEL}</Text>
          <IonIcon name="expand" size={normalize(24)} className="text-text-brand-01" />
        </View>
      </Pressable>
    </DetailSection>
  );
};
