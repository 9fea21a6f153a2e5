import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import type { Route } from '@libs/common/records/Route';
import { readImages } from '@libs/common/records/userContent';
import { useUnits } from '@libs/common/units';
import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { Tag } from '@libs/ui/display';
import { RoundTag } from '@libs/ui/display/RoundTag';
import { createCfsDisplayConverters } from '@libs/ui/inputs';
import { SnapImageCarousel } from '@libs/ui/media/ImageCarouselIndex';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { Accordion } from '@libs/ui/sections/Accordion';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { featuresOf, parseSavedRouteData, type RouteData } from '@/routes/model/routeData';

const small = 'font-secondary-500 text-13 text-text-neutral-03';
const heading = 'font-primary-600 text-15 text-text-neutral-01';
const plain = 'font-secondary-500 text-15 text-text-neutral-02';

const renderTags = (data: RouteData) => featuresOf(data).map((tag) => <Tag key={tag} text={tag} />);

const FlowNotes = ({
  data: { type, flowRange },
  updatedOn,
}: {
  data: RouteData;
  updatedOn?: string | null;
}) => {
  const { system, formatFlow } = useUnits();
  const { toDisplay } = createCfsDisplayConverters(system === 'metric');
  if (!flowRange?.min && !flowRange?.max) return null;
  return (
    <View className="gap-1">
      <Text className={heading}>Flow Notes</Text>
      <Text className={small}>{`Submitted: ${formatDateToMMDDYYYY(updatedOn) || 'N/A'}`}</Text>
      <Text className={heading}>{type === 'calmRiver' ? 'Ideal Flow Range' : 'Flow Range'}</Text>
      <View className="flex-row gap-6">
        {(['min', 'max'] as const).map((bound) => (
          <Text key={bound} className={plain}>
            {`${bound} ${flowRange[bound] ? toDisplay(flowRange[bound]) : '--'} ${formatFlow(0).unit}`}
          </Text>
        ))}
      </View>
    </View>
  );
};

/** No screen shows it: the map shows a saved route in `SavedRouteDrawer`. */
export const RouteDrawerReadContent = ({ route = {} }: { route?: Partial<Route> }) => {
  const data = parseSavedRouteData(route.data);
  const photos = readImages(route.images);
  const [slide, setSlide] = useState(0);
  const openViewer = useImageViewer();
  return (
    <>
      <Text
        className={`text-center ${small}`}
      >{`Date Created: ${formatDateToMMDDYYYY(route.createdOn) || 'N/A'}`}</Text>
      <Accordion title="Description" defaultExpanded noBorderTop>
        <View className="gap-3">
          <RoundTag label="Measured Distance" tagText={`${route.distance ?? '--'} MI.`} />
          <FlowNotes data={data} updatedOn={route.updatedOn} />
          {!!data.stickGage && (
            <View className="gap-1">
              <Text className={heading}>Stick Gage Notes</Text>
              <Text numberOfLines={3} className={plain}>
                {data.stickGage}
              </Text>
            </View>
          )}
          {!!route.notes && <Text className={plain}>{route.notes}</Text>}
          <View className="flex-row flex-wrap gap-2">{renderTags(data)}</View>
        </View>
      </Accordion>
      {photos.length > 0 && (
        <Accordion title="Photos" defaultExpanded>
          <SnapImageCarousel
            items={photos}
            activeSlide={slide}
            setActiveSlide={setSlide}
            onImagePress={() => openViewer({ images: photos.map(({ uri }) => uri), selected: slide })}
          />
        </Accordion>
      )}
      <ChatButton paddingTop={15} />
    </>
  );
};
