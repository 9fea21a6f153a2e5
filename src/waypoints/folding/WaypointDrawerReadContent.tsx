import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { ampli } from '@libs/data-access/ampli';
import { ChatButton } from '@libs/ui/buttons/ChatButton';
import { RoundTag } from '@libs/ui/display/RoundTag';
import { Tag } from '@libs/ui/display/Tag';
import { SnapImageCarousel } from '@libs/ui/media/SnapImageCarousel';
import { useImageViewer } from '@libs/ui/media/useImageViewer';
import { TabbedTabBar } from '@libs/ui/navigation/tabViews/TabbedTabBar';
import { DrawerScrollView } from '@libs/ui/sheets/DrawerScrollView';
import { type EffectCallback, type ReactNode, useEffect, useState } from 'react';
import { Text, View } from 'react-native';

import { formatCoordinatesForDisplay, photosOf, type Waypoint } from '@/waypoints/model/waypoint';
import { labelsOf, parseWaypointData, type WaypointData } from '@/waypoints/model/waypointData';
import { logConditionsTab } from '@/waypoints/view/aboutWaypoint';
import { weatherAt } from '@/waypoints/view/WaypointViewDrawer';

import { Section } from './parts';

/** In miles, as texts. */
export interface Distances {
  userToPointDistance?: string | null;
  userToPointDistanceLoading?: boolean;
  distanceToPoint?: string | number | null;
}
type Props = Distances & { waypoint: Waypoint };

const renderTags = (data: WaypointData) =>
  [...new Set(labelsOf(data))].map((label) => <Tag key={label} text={label} />);

const Overview = ({ waypoint, userToPointDistance, userToPointDistanceLoading, distanceToPoint }: Props) => {
  const [slide, setSlide] = useState(0);
  const openViewer = useImageViewer();
  const photos = photosOf(waypoint);
  const tags = renderTags(parseWaypointData(waypoint.data));
  return (
    <>
      <Text className="pt-2 text-center font-secondary-500 text-13 text-text-neutral-03">
        {`Date Created: ${formatDateToMMDDYYYY(waypoint.createdOn) || 'N/A'}`}
      </Text>
      <Section title="Description" noBorderTop>
        <RoundTag
          label="Lat, Long:"
          tagText={waypoint.geometry ? formatCoordinatesForDisplay(waypoint.geometry) : ''}
        />
        {(!!userToPointDistance || userToPointDistanceLoading) && (
          <RoundTag
            label="Distance from My Location:"
            tagText={`${userToPointDistance} MI.`}
            loading={userToPointDistanceLoading}
          />
        )}
        {!!distanceToPoint && (
          <RoundTag label="Distance to Selected Point:" tagText={`${distanceToPoint} MI.`} />
        )}
        {!!waypoint.notes && (
          <Text className="font-secondary-500 text-15 text-text-neutral-02">{waypoint.notes}</Text>
        )}
        {tags.length > 0 && <View className="flex-row flex-wrap gap-2">{tags}</View>}
      </Section>
      {photos.length > 0 && (
        <Section title="Photos">
          <SnapImageCarousel
            items={photos}
            activeSlide={slide}
            setActiveSlide={setSlide}
            onImagePress={() => openViewer({ images: photos, selected: slide })}
          />
        </Section>
      )}
    </>
  );
};

const routes = [
  { key: 'overview', title: 'Over\u00ADview' },
  { key: 'conditions', title: 'Condit\u00ADions' },
];

/** Of the two pages, the drawer moves with the one that is open. */
const useFocusIf = (isOpen: boolean) => (focus: EffectCallback) =>
  useEffect(() => (isOpen ? focus() : undefined));

const Page = ({ isOpen, children }: { isOpen: boolean; children: ReactNode }) => (
  <DrawerScrollView focusHook={useFocusIf(isOpen)} style={{ backgroundColor: 'transparent' }}>
    {children}
    <ChatButton paddingTop={15} />
  </DrawerScrollView>
);

/** No screen shows it: the map has `WaypointViewDrawer`. */
export const WaypointDrawerReadContent = (props: Props) => {
  const { waypoint } = props;
  const { uuid, title } = waypoint;
  const [open, setOpen] = useState('overview');
  useEffect(
    () => void ampli.mapPoiViewed({ poi_id: uuid, poi_name: title, poi_type: 'wayPoint' }),
    [uuid, title],
  );
  return (
    <TabbedTabBar
      routes={routes}
      onTabSwitch={(key) => {
        if (key === 'conditions') logConditionsTab(waypoint, '');
        setOpen(key);
      }}
      renderScene={({ key }) => (
        <Page isOpen={key === open}>
          {key === 'overview' ? (
            <Overview {...props} />
          ) : (
            <Section title="Forecast" noBorderTop>
              {weatherAt(waypoint)}
            </Section>
          )}
        </Page>
      )}
    />
  );
};
