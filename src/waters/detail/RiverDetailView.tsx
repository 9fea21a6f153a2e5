import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { ampli } from '@libs/data-access/ampli';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { ImageHeader } from '@libs/ui/display/ImageHeader';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import type { ComponentProps } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CommentContainer } from '@/community';
import { useBookmarks } from '@/waters/data/useBookmarks';
import { FlowStations } from '@/waters/gauge/FlowStations';
import { resourcesOf } from '@/waters/model/resources';
import { analyticsOf, numericIdOf, type Water } from '@/waters/model/Water';

import { AnimatedBookmark } from './AnimatedBookmark';
import { FlyFishingReportsContainer, GearShopsContainer, ShuttlesContainer } from './contactSections';
import { Description } from './Description';
import { FloatingBack } from './FloatingBack';
import { MapPreview } from './MapPreview';
import { RegulationsContainer } from './RegulationsContainer';
import { SubInfo } from './SubInfo';
import { WeatherContainer } from './WeatherContainer';

/** This near to the end, the page counts as read. */
const END = 20;

/** The tab that the page is in. Explore shows the comments, the profile the fishing reports. */
export type Variant = 'explore' | 'profile';

interface Props {
  water: Water;
  /** For the server's record. Until it has come, `water` is what the list knew. */
  request: Omit<ComponentProps<typeof LoadNotice>, 'what'>;
  variant: Variant;
  onEndReached: () => void;
}

export const RiverDetailView = ({ water, request, variant, onEndReached }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const isLoading = useIsOnline() && request.loading;
  const bookmarks = useBookmarks();
  const openViewer = useImageViewer();
  const { waterbody_id, waterbody_name } = analyticsOf(water);
  const bookmark = () => {
    ampli.waterbodyFavorited({ favorite_origin: 'waterbody_detail_view', waterbody_id, waterbody_name });
    return bookmarks.toggle(waterbody_id);
  };
  const showOnMap = () => {
    navigateToDashboardMap({ selectedWater: water });
    ampli.mapViewed({ map_is_3d: false, map_view_origin: 'waterbody_detail' });
  };
  return (
    <View className="flex-1 bg-background-neutral-01">
      <ScrollView
        scrollEventThrottle={100}
        contentContainerStyle={{ paddingBottom: bottom }}
        onScroll={({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) => {
          if (layoutMeasurement.height + contentOffset.y >= contentSize.height - END) onEndReached();
        }}
      >
        <ImageHeader
          images={water.imagesV2?.filter((image) => !!image)}
          handlePress={(images) => {
            openViewer({ images, selected: 0 });
            ampli.waterbodyDetailImageViewed();
          }}
        />
        <View className="px-4">
          <View className="flex-row items-center py-3">
            <Text accessibilityRole="header" className="flex-1 font-primary-700 text-24 text-text-neutral-01">
              {water.name}
            </Text>
            <AnimatedBookmark isFavorite={bookmarks.has(water.id)} handlePress={bookmark} />
          </View>
          <View className="gap-3">
            {!isLoading && <LoadNotice what="the details of this water" {...request} />}
            <SubInfo water={water} isLoading={isLoading} />
          </View>
          <MapPreview water={water} isLoading={isLoading} handleMapPress={showOnMap} />
          {variant === 'explore' && (
            <CommentContainer waterId={numericIdOf(water)} waterName={waterbody_name} />
          )}
          <Description
            water={water}
            isLoading={isLoading}
            themeColor={variant === 'profile' ? 'secondary' : 'primary'}
          />
          <WeatherContainer waterId={waterbody_id} />
          <FlowStations water={water} />
          {variant === 'profile' && <FlyFishingReportsContainer water={water} />}
          <GearShopsContainer water={water} />
          <ShuttlesContainer water={water} />
          <RegulationsContainer
            title="State Regulations"
            regulationType="state"
            regulations={water.stateRegulations?.filter((regulation) => !!regulation) ?? []}
            water={water}
          />
          <RegulationsContainer
            title="Special Regulations"
            regulationType="special"
            regulations={resourcesOf(water.resources, 'REGULATION')}
            water={water}
          />
        </View>
      </ScrollView>
      <FloatingBack />
    </View>
  );
};
