import { toPascalCase } from '@libs/common/format/texts';
import { MaterialIcon } from '@libs/ui/icons';
import { ImageCarousel } from '@libs/ui/media/ImageCarousel';
import { CAROUSEL_BOTTOM_PADDING } from '@libs/ui/sheets/DrawerKit';
import { useStripHeight } from '@libs/ui/sheets/useStripHeight';
import { Text, View } from 'react-native';

import { WaterBadges } from '@/waters/community/WaterBadges';
import { numericIdOf, type Water } from '@/waters/model/Water';
import { normalizeWaterbodyType } from '@/waters/model/waterFacts';
import { useOpenPhotoForm } from '@/waters/photos/useOpenPhotoForm';

import { getWaterbodyIcon } from './getWaterbodyIcon';

/** The kind of a water, and where it lies. */
const DrawerSubHeader = ({ waterType, states }: Water) => {
  const type = normalizeWaterbodyType(waterType);
  return (
    <View className="flex-row items-start gap-2 px-4 pb-3">
      <View className="size-5 items-center justify-center rounded-md bg-[#7EE5E7]">
        {getWaterbodyIcon(type)}
      </View>
      <Text numberOfLines={1} className="font-secondary-500 text-14 text-text-neutral-02">
        {toPascalCase(type)}
      </Text>
      {!!states?.length && (
        <>
          <View className="mt-2 size-1 rounded-full bg-text-neutral-02" />
          <Text numberOfLines={1} className="shrink font-secondary-500 text-14 text-text-accent-01">
            {states.join(', ')}
          </Text>
        </>
      )}
    </View>
  );
};

interface Props {
  water: Water;
  loading: boolean;
}

/** Over the tabs of a water: its kind, what people contributed, its photos. */
export const WaterbodyHeader = ({ water, loading }: Props) => {
  const stripHeight = useStripHeight();
  const contribute = useOpenPhotoForm();
  const { uuid, name } = water;
  const id = numericIdOf(water);
  const images = water.imagesV2?.filter((image) => !!image) ?? [];
  return (
    <>
      <DrawerSubHeader {...water} />
      {id && <WaterBadges waterId={id} waterName={name ?? ''} />}
      <View style={{ paddingBottom: CAROUSEL_BOTTOM_PADDING }}>
        <ImageCarousel
          images={images}
          loading={loading}
          limit={5}
          height={stripHeight}
          contributeIcon={<MaterialIcon name="camera-alt" size={24} className="text-text-brand-01" />}
          viewMoreIcon={<MaterialIcon name="photo-library" size={32} color="#FFFFFF" />}
          onContribute={() =>
            contribute({ type: 'BodyOfWater', uuid: uuid ?? undefined, id, name: name ?? undefined })
          }
        />
      </View>
    </>
  );
};
