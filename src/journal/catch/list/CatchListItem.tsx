import { getEstimatedLength, toFiniteNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Pressable, Text, View } from 'react-native';

import { CatchPicture } from '@/journal/catch/display/CatchPicture';
import { GillmarkEmblem } from '@/journal/catch/display/marks';
import { useGallery } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation } from '@/journal/catch/state/routes';
import { dateLineOf } from '@/journal/model/catchDates';
import { type Catch, formatCatchName } from '@/journal/model/catches';

/** A catch in the list. */
export const CatchListItem = ({ data }: { data: Catch }) => {
  const { openActions } = useGallery();
  const navigation = useCatchNavigation();
  const { formatShortLength } = useUnits();
  const colors = useThemeColors();
  // Only older catches have a size.
  const length = toFiniteNumber(data.size) || toFiniteNumber(data.measuredLength) || getEstimatedLength(data);
  return (
    <View className="mx-4 mb-3">
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('Detail', { photoId: data.uuid })}
        className="flex-row gap-3 rounded-xl bg-background-neutral-02 p-2 active:opacity-80"
      >
        <View className="aspect-square w-2/5 max-w-40 overflow-hidden rounded-lg bg-background-neutral-03">
          <CatchPicture fish={data} />
        </View>
        <View className="flex-1 items-start gap-1 pt-8">
          <Text className="font-secondary-700 text-11 text-text-neutral-03 uppercase">
            {dateLineOf(data)}
          </Text>
          <Text
            numberOfLines={2}
            className="font-primary-600 text-16 leading-5 text-text-neutral-01 capitalize"
          >
            {formatCatchName(data)}
          </Text>
          {!!length && (
            <View className="mt-1 rounded-full bg-background-neutral-04 px-2.5 py-1">
              <Text className="font-secondary-700 text-12 text-text-neutral-01">
                {formatShortLength(length).formatted}
              </Text>
            </View>
          )}
        </View>
      </Pressable>
      <View pointerEvents="box-none" className="absolute top-0 right-1 flex-row items-center">
        {!!data.isGillmark && <GillmarkEmblem />}
        <IconButton
          isMaterialIcon
          name="more-horiz"
          size={26}
          color={colors['icon-neutral-02']}
          backgroundColor="transparent"
          accessibilityLabel="Open more catch options"
          onPress={() => openActions(data)}
        />
      </View>
    </View>
  );
};
