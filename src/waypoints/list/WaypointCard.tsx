import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { isLockedByReview } from '@libs/common/records/userContent';
import { PlaceCard } from '@libs/ui/display/PlaceCard';
import { ReviewTag } from '@libs/ui/display/ReviewTag';
import { memo } from 'react';
import { Text, View } from 'react-native';

import { formatCoordinatesForDisplay, type Waypoint } from '@/waypoints/model/waypoint';
import { OwnPin } from '@/waypoints/view/WaypointViewDrawer';

const label = 'font-secondary-500 text-13 text-text-neutral-03';

interface Props {
  waypoint: Waypoint;
  userLocation?: Coordinates;
  onPress: (waypoint: Waypoint) => void;
  onMore: (waypoint: Waypoint) => void;
}

export const WaypointCard = memo(({ waypoint, userLocation, onPress, onMore }: Props) => (
  <PlaceCard
    place={safeParseCoordinates(waypoint.geometry)}
    userLocation={userLocation}
    locationText={formatCoordinatesForDisplay(waypoint.geometry)}
    copyLabel="Copy waypoint coordinates"
    moreLabel="More options for waypoint"
    onPress={() => onPress(waypoint)}
    onMore={isLockedByReview(waypoint.ugc) ? undefined : () => onMore(waypoint)}
  >
    <OwnPin waypoint={waypoint} />
    <View className="flex-1 gap-1">
      <Text className="font-primary-600 text-18 text-text-neutral-01">{waypoint.title || 'My Waypoint'}</Text>
      <View className="flex-row flex-wrap items-center gap-2">
        <Text className={label}>{`Date created: ${formatDateToMMDDYYYY(waypoint.createdOn) || 'N/A'}`}</Text>
        <ReviewTag status={waypoint.ugc?.status} />
      </View>
    </View>
  </PlaceCard>
));
