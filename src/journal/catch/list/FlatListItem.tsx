import { deepEqual } from '@libs/common/format/objects';
import { AnimatedHeartPhoto } from '@libs/ui/buttons/AnimatedHeart';
import { choiceState } from '@libs/ui/choiceState';
import { IonIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { CatchPicture } from '@/journal/catch/display/CatchPicture';
import { GillmarkEmblem } from '@/journal/catch/display/marks';
import { modes, useGallery } from '@/journal/catch/state/JournalGalleryProvider';
import { useCatchNavigation } from '@/journal/catch/state/routes';
import { type Catch, formatCatchName } from '@/journal/model/catches';

const GillmarkBanner = () => {
  const { colors } = useStyledTheme();
  return (
    <View
      pointerEvents="none"
      className="absolute inset-x-0 bottom-0 h-[15%] flex-row items-center justify-center gap-1 opacity-85"
      style={{ backgroundColor: colors.secondary }}
    >
      <GillmarkEmblem size={14} className="text-black" />
      <Text className="font-primary-700 text-11 text-black">Gillmark</Text>
    </View>
  );
};

const SelectionMark = ({ isSelected }: { isSelected: boolean }) => {
  const { colors } = useStyledTheme();
  return (
    <>
      {isSelected && (
        <View
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.alwaysPrimaryDark, opacity: 0.3 }]}
        />
      )}
      <View
        className="absolute top-1.25 right-1.25 items-center justify-center rounded-full border-2 border-white"
        style={{
          width: normalize(40),
          height: normalize(40),
          backgroundColor: isSelected ? colors.alwaysLight : 'rgba(52, 52, 52, 0.7)',
        }}
      >
        {isSelected && <IonIcon name="checkmark" size={normalize(30)} color={colors.alwaysDark} />}
      </View>
    </>
  );
};

const Tile = ({ item, disableLongPress = false }: { item: Catch; disableLongPress?: boolean }) => {
  const { mode, setMode, selectedIds, updateSelectIds, handlePhotoFavorite } = useGallery();
  const navigation = useCatchNavigation();
  const { colors } = useStyledTheme();
  const isSelecting = mode === modes.select;
  const isSelected = selectedIds.includes(item.uuid);
  const press = () =>
    isSelecting ? updateSelectIds(item) : navigation.navigate('Detail', { photoId: item.uuid });
  const startSelecting = () => {
    setMode(modes.select);
    if (!isSelected) updateSelectIds(item);
  };
  return (
    <View className="aspect-square w-1/3 p-px">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={formatCatchName(item)}
        {...choiceState(isSelecting ? isSelected : undefined)}
        onPress={press}
        onLongPress={disableLongPress ? press : startSelecting}
        className="flex-1 active:opacity-80"
        style={{ backgroundColor: colors.lightBlueGray }}
      >
        <CatchPicture fish={item} />
        {isSelecting && <SelectionMark isSelected={isSelected} />}
        {!!item.isGillmark && <GillmarkBanner />}
      </Pressable>
      {!isSelecting && (
        <AnimatedHeartPhoto
          color="primary"
          isFavorite={item.isFavorite}
          handlePress={(isFavorite) => handlePhotoFavorite(isFavorite, item.uuid)}
        />
      )}
    </View>
  );
};

/** A catch in the grid. */
export const FlatListItem = memo(Tile, (before, now) => deepEqual(before.item, now.item));
