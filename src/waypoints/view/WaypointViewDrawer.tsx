import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { useUnits } from '@libs/common/units';
import { copyText } from '@libs/platform/sharing/clipboard';
import { FeedbackButton } from '@libs/ui/buttons/FeedbackButton';
import { IonIcon } from '@libs/ui/icons';
import { ImageCarousel } from '@libs/ui/media/ImageCarousel';
import { HeaderSubtitle } from '@libs/ui/sheets/HeaderSubtitle';
import { ListItem, ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { ListRows } from '@libs/ui/sheets/list/ListRows';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { ValueRow } from '@libs/ui/sheets/list/ValueRow';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { View } from 'react-native';

import { ConditionsOverview } from '@/conditions';
import { WaypointPin } from '@/smallMaps';
import { formatCoordinatesForDisplay, photosOf, type Waypoint } from '@/waypoints/model/waypoint';
import { subtitleOf } from '@/waypoints/model/waypointData';

import { logConditionsTab, shareEntityOf } from './aboutWaypoint';

const CoordinatesRow = ({ geometry }: Pick<Waypoint, 'geometry'>) => {
  const text = geometry ? formatCoordinatesForDisplay(geometry) : '';
  const isUsable = !!safeParseCoordinates(geometry);
  return (
    <ListItem
      accessibilityLabel={isUsable ? 'Copy waypoint coordinates' : 'Waypoint coordinates unavailable'}
      onPress={isUsable ? () => void copyText(text) : undefined}
      rightChild={
        <View className="flex-row items-center gap-2">
          <ListItem.Value>{text}</ListItem.Value>
          {isUsable && <IonIcon name="copy-outline" size={16} className="text-icon-neutral-03" />}
        </View>
      }
    >
      <ListItem.Label>Lat, Long</ListItem.Label>
    </ListItem>
  );
};

const WaypointViewDrawerOverview = ({
  waypoint,
  distance,
}: {
  waypoint: Waypoint;
  distance: string | null;
}) => {
  const { formatDistance } = useUnits();
  const photos = photosOf(waypoint);
  const miles = Number.parseFloat(distance ?? '');
  return (
    <>
      {photos.length > 0 && (
        <View className="-mx-4">
          <ImageCarousel images={photos} height={200} />
        </View>
      )}
      <ListSection title="Location" leftIcon={<SectionIcon name="location-outline" />}>
        <ListRows>
          <CoordinatesRow geometry={waypoint.geometry} />
          {!!distance && (
            <ValueRow label="Distance from My Location">
              {Number.isNaN(miles) ? distance : formatDistance(miles).formatted}
            </ValueRow>
          )}
          {!!waypoint.createdOn && (
            <ValueRow label="Date Created">{formatDateToMMDDYYYY(waypoint.createdOn)}</ValueRow>
          )}
        </ListRows>
      </ListSection>
      {!!waypoint.notes && (
        <ListSection title="Description" leftIcon={<SectionIcon name="document-text-outline" />}>
          <SectionText>{waypoint.notes}</SectionText>
        </ListSection>
      )}
      <FeedbackButton label="Contact support" />
    </>
  );
};

/** Null for a waypoint without a place. */
export const weatherAt = ({ uuid, title, geometry }: Waypoint) => {
  const place = safeParseCoordinates(geometry);
  return (
    place && (
      <ConditionsOverview
        lat={place[1]}
        lng={place[0]}
        type="waypoint"
        id={uuid}
        name={title ?? 'Waypoint'}
        waterBodyName="Waypoint"
      />
    )
  );
};

const WaypointViewDrawerConditions = ({ waypoint }: { waypoint: Waypoint }) => (
  <ListSection
    title="Current Conditions"
    leftIcon={<SectionIcon name="partly-sunny-outline" />}
    contentClassName=""
  >
    {weatherAt(waypoint) ?? <SectionText>Location data unavailable for this waypoint.</SectionText>}
  </ListSection>
);

export const OwnPin = ({ waypoint, size }: { waypoint: Waypoint; size?: number }) => {
  const colors = useThemeColors();
  return (
    <WaypointPin
      type={waypoint.type}
      size={size}
      color={waypoint.color || colors['text-neutral-01']}
      colorSecondary={waypoint.color ? undefined : colors['background-neutral-01']}
    />
  );
};

interface Props {
  waypoint: Waypoint;
  /** In miles. */
  userToPointDistance: string | null;
  onClose: () => void;
}

export const WaypointViewDrawer = ({ waypoint, userToPointDistance, onClose }: Props) => (
  <SimpleTabbedDrawer
    key={waypoint.uuid}
    hasFooter
    title={waypoint.title || 'My Waypoint'}
    shareEntity={shareEntityOf(waypoint)}
    onClose={onClose}
    subHeader={
      <HeaderSubtitle
        subIcon={<OwnPin waypoint={waypoint} size={20} />}
        subTitle={subtitleOf(waypoint.data)}
      />
    }
    onTabChange={(key) => key === 'conditions' && logConditionsTab(waypoint, 'Waypoint')}
    tabs={[
      {
        key: 'overview',
        title: 'Overview',
        content: <WaypointViewDrawerOverview waypoint={waypoint} distance={userToPointDistance} />,
      },
      {
        key: 'conditions',
        title: 'Conditions',
        content: <WaypointViewDrawerConditions waypoint={waypoint} />,
      },
    ]}
  />
);
