import { formatDateToFriendly } from '@libs/common/format/dates';
import { useUnits } from '@libs/common/units';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { ImageHeader } from '@libs/ui/display/ImageHeader';
import { SectionBackdrop } from '@libs/ui/display/SectionBackdrop';
import { SectionSubtitle } from '@libs/ui/display/SectionTitles';
import { SectionHeader } from '@libs/ui/forms/FormKit';
import type { Destination, Routes } from '@libs/ui/navigation/routes';
import { Button, MaterialCommunityIcon } from '@libs/ui/UiKit';
import { WeatherIcon } from '@libs/ui/weather/WeatherIcon';
import { Pressable, Text, useWindowDimensions, View } from 'react-native';

import { type Cell, detailSections } from '@/conservation/model/detailSections';
import type { Observation } from '@/conservation/model/observation';
import type { Programme } from '@/conservation/programmes/programmes';

const CellView = ({ label, value, weatherIcon }: Cell) => (
  <View className="max-w-full min-w-[23%] gap-0.5">
    <SectionSubtitle>{label}</SectionSubtitle>
    <View className="flex-row items-center gap-1">
      {!!weatherIcon && <WeatherIcon icon={weatherIcon} size={20} />}
      <Text className="shrink font-secondary-500 text-15 text-text-neutral-01">{value}</Text>
    </View>
  </View>
);

interface Props {
  programme: Programme;
  observation: Observation;
  onEdit: () => void;
  onShowPictures: (...viewer: Destination<Routes, 'ImageCarousel' | 'FullScreenImage'>) => void;
}

export const ObservationContent = ({ programme, observation, onEdit, onShowPictures }: Props) => {
  const { date, createdOn, images, imageUri } = observation;
  const height = useWindowDimensions().height / 5;
  const sections = detailSections(observation, useUnits().formatFlow(0).unit);
  return (
    <View className="gap-4 pb-6">
      <View className="flex-row items-center gap-3">
        <View className="flex-1">
          {programme.hasDateLine && (
            <Text className="font-secondary-700 text-13 text-text-neutral-03">
              {formatDateToFriendly(date || createdOn) || 'N/A'}
            </Text>
          )}
          <Text accessibilityRole="header" className="font-primary-700 text-lg text-text-neutral-01">
            {programme.heading(observation)}
          </Text>
        </View>
        <Button variant="subtle-01" size="small" onPress={onEdit}>
          <Button.Icon icon={(icon) => <MaterialCommunityIcon {...icon} name="pencil" />} />
          <Button.Text>Edit</Button.Text>
        </Button>
      </View>
      {images?.length ? (
        <ImageHeader
          images={images}
          height={height}
          borderRadius={15}
          handlePress={(shown) => onShowPictures('ImageCarousel', { images: shown, selected: 0 })}
        />
      ) : (
        !!imageUri && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Show the picture"
            onPress={() => onShowPictures('FullScreenImage', { imageUri })}
          >
            <CachedImage
              source={imageUri}
              contentFit="cover"
              style={{ width: '100%', height, borderRadius: 8 }}
            />
          </Pressable>
        )
      )}
      {sections.map(({ title, icon, rows }) => (
        <View key={title} className="gap-2">
          <View className="flex-row items-center gap-2">
            <MaterialCommunityIcon name={icon} size={20} className="text-text-brand-01" />
            <SectionHeader>{title}</SectionHeader>
          </View>
          <SectionBackdrop>
            {rows.map((cells) => (
              <View key={cells[0]?.label} className="flex-row flex-wrap gap-x-5 gap-y-3">
                {cells.map((cell) => (
                  <CellView key={cell.label} {...cell} />
                ))}
              </View>
            ))}
          </SectionBackdrop>
        </View>
      ))}
    </View>
  );
};
