import { useQuery } from '@apollo/client/react';
import { toFiniteNumber } from '@libs/common/format/numbers';
import { counted } from '@libs/common/format/texts';
import { GET_EVENTS_FOR_POI } from '@libs/data-access/operations/events';
import { cn } from '@libs/ui/cn';
import { PlaceIcon } from '@libs/ui/display/PlaceIcon';
import { FontAwesome } from '@libs/ui/icons';
import { StripPhoto } from '@libs/ui/media/StripPhoto';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { CAROUSEL_BOTTOM_PADDING } from '@libs/ui/sheets/DrawerKit';
import { useTabNavigation } from '@libs/ui/sheets/tabbed/TabNavigation';
import { useStripHeight } from '@libs/ui/sheets/useStripHeight';
import { Pressable, Text, View } from 'react-native';

import { CommunityBadge } from '@/waters/community/CommunityBadge';
import type { Place } from '@/waters/data/usePlace';
import { getPoiTypeKey } from '@/waters/model/placePosition';
import { useOpenPhotoForm } from '@/waters/photos/useOpenPhotoForm';

import { PlaceSummary } from './PlaceSummary';

const Dot = () => <View className="size-1 rounded-full bg-text-neutral-03" />;

const EventsBadge = ({ poiId }: { poiId: number }) => {
  const { openTab } = useTabNavigation();
  const { data } = useQuery(GET_EVENTS_FOR_POI, {
    variables: { poiId, limit: 10 },
    fetchPolicy: 'cache-and-network',
  });
  const count = data?.eventsForPoi?.length ?? 0;
  return (
    <CommunityBadge
      icon="calendar"
      count={count}
      text={counted(count, 'Event')}
      spoken={counted(count, 'upcoming event')}
      onPress={() => openTab('overview', 'events')}
    />
  );
};

const ContributeButton = ({ onPress, over }: { onPress: () => void; over: boolean }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Contribute photo"
    hitSlop={6}
    onPress={onPress}
    className={
      over
        ? 'absolute right-3 bottom-3 flex-row items-center gap-2 rounded-full bg-white/85 px-4 py-2 active:opacity-70'
        : 'flex-row items-center gap-2 self-start rounded-full border border-border-neutral-04 bg-background-neutral-01 px-4 py-2 active:opacity-70'
    }
  >
    <FontAwesome name="camera" size={14} className={over ? 'text-[#0A0A0A]' : 'text-icon-neutral-01'} />
    <Text className={cn('font-primary-600 text-14', over ? 'text-[#0A0A0A]' : 'text-text-neutral-01')}>
      Contribute Photo
    </Text>
  </Pressable>
);

const Photo = ({ place }: { place: Place }) => {
  const height = useStripHeight();
  const openViewer = useImageViewer();
  const contribute = useOpenPhotoForm();
  const { id, uuid, name } = place;
  const images = place.images?.filter((image) => !!image?.uri) ?? [];
  const button = !!uuid && (
    <ContributeButton
      over={images.length > 0}
      onPress={() => contribute({ type: 'PointOfInterest', uuid, id, name: name ?? undefined })}
    />
  );
  if (images.length === 0) return button ? <View className="px-4 pb-3">{button}</View> : null;
  const open = () => {
    openViewer({ images: images.filter((image) => !!image), selected: 0 });
  };
  return (
    <View className="px-4" style={{ paddingBottom: CAROUSEL_BOTTOM_PADDING }}>
      <View className="overflow-hidden rounded-xl bg-background-neutral-03" style={{ height }}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="View photos"
          onPress={open}
          className="flex-1 active:opacity-80"
        >
          <StripPhoto uri={images[0]!.uri} />
        </Pressable>
        {button}
      </View>
    </View>
  );
};

interface Props {
  place: Place;
  distance?: string;
}

/** Over the tabs of a place: what it is, on which water, how far away, and a photo. */
export const PlaceHeader = ({ place, distance }: Props) => {
  const { pointOfInterestType: type, bodyOfWater } = place;
  const poiId = toFiniteNumber(place.id);
  return (
    <>
      <View className="gap-2 px-4 pb-3">
        <View className="flex-row flex-wrap items-center gap-2">
          <PlaceIcon kind={getPoiTypeKey(type?.name)} size={20} />
          <Text numberOfLines={1} className="font-secondary-500 text-14 text-text-neutral-02">
            {type?.name || 'Point of Interest'}
          </Text>
          {!!bodyOfWater?.name && (
            <>
              <Dot />
              <Text numberOfLines={1} className="shrink font-secondary-500 text-14 text-text-neutral-02">
                {bodyOfWater.name}
              </Text>
            </>
          )}
        </View>
        <PlaceSummary place={place} distance={distance} />
      </View>
      {!!poiId && (
        <View className="flex-row px-4">
          <EventsBadge poiId={poiId} />
        </View>
      )}
      <Photo place={place} />
    </>
  );
};
