import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { formatNumberWithCommas } from '@libs/common/format/numbers';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { geoDistance } from '@libs/common/geo/distances';
import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { isLockedByReview } from '@libs/common/records/userContent';
import { useUnits } from '@libs/common/units';
import { copyText } from '@libs/platform/sharing/clipboard';
import { CardWrapper } from '@libs/ui/display/CardWrapper';
import { ReviewTag } from '@libs/ui/display/ReviewTag';
import { IonIcon, MaterialIcon } from '@libs/ui/icons';
import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';

import { formatCoordinatesForDisplay, type Waypoint } from '@/waypoints/model/waypoint';
import { OwnPin } from '@/waypoints/view/WaypointViewDrawer';

const label = 'font-secondary-500 text-13 text-text-neutral-03';
const value = 'font-primary-600 text-15 text-text-neutral-01';

interface Props {
  waypoint: Waypoint;
  userLocation?: Coordinates;
  onPress: (waypoint: Waypoint) => void;
  onMore: (waypoint: Waypoint) => void;
}

export const WaypointCard = memo(({ waypoint, userLocation, onPress, onMore }: Props) => {
  const { formatDistance } = useUnits();
  const place = safeParseCoordinates(waypoint.geometry);
  const away = userLocation && place && formatDistance(geoDistance(userLocation, place));
  const coordinates = formatCoordinatesForDisplay(waypoint.geometry);
  return (
    // No button itself: screen readers would miss the three inside it.
    <CardWrapper
      accessible={false}
      accessibilityRole="none"
      className="p-3"
      onPress={() => onPress(waypoint)}
    >
      <View className="flex-row items-start gap-2">
        <Pressable
          accessibilityRole="button"
          onPress={() => onPress(waypoint)}
          className="flex-1 flex-row gap-2"
        >
          <OwnPin waypoint={waypoint} />
          <View className="flex-1 gap-1">
            <Text className="font-primary-600 text-18 text-text-neutral-01">
              {waypoint.title || 'My Waypoint'}
            </Text>
            <View className="flex-row flex-wrap items-center gap-2">
              <Text
                className={label}
              >{`Date created: ${formatDateToMMDDYYYY(waypoint.createdOn) || 'N/A'}`}</Text>
              <ReviewTag status={waypoint.ugc?.status} />
            </View>
          </View>
        </Pressable>
        {!isLockedByReview(waypoint.ugc) && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="More options for waypoint"
            onPress={() => onMore(waypoint)}
            className="-mr-2 size-11 items-center justify-center active:opacity-50"
          >
            <MaterialIcon name="more-vert" size={24} />
          </Pressable>
        )}
      </View>
      <View className="flex-row flex-wrap justify-between gap-x-3">
        {away && (
          <View>
            <Text className={label}>Distance</Text>
            <Text className={value}>{`${formatNumberWithCommas(Number(away.value))} ${away.unit} away`}</Text>
          </View>
        )}
        <View>
          <View className="flex-row items-center gap-2">
            <Text className={label}>Location</Text>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Copy waypoint coordinates"
              hitSlop={14}
              onPress={() => void copyText(coordinates)}
              className="active:opacity-50"
            >
              <IonIcon name="copy-outline" size={16} className="text-icon-neutral-03" />
            </Pressable>
          </View>
          <Text className={value}>{coordinates}</Text>
        </View>
      </View>
    </CardWrapper>
  );
});
