import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { formatNumberWithCommas } from '@libs/common/format/numbers';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { geoDistance } from '@libs/common/geo/distances';
import type { Route } from '@libs/common/records/Route';
import { isLockedByReview, reviewStatusOf } from '@libs/common/records/userContent';
import { useUnits } from '@libs/common/units';
import { MapThumbnailButton } from '@libs/ui/buttons';
import { CardWrapper } from '@libs/ui/display/CardWrapper';
import { ReviewTag } from '@libs/ui/display/ReviewTag';
import { MaterialIcon } from '@libs/ui/icons';
import { memo } from 'react';
import { Pressable, Text, View } from 'react-native';

import { RouteThumbnail } from '@/smallMaps';

const Fact = ({ label, children }: { label: string; children: string }) => (
  <View className="shrink">
    <Text className="font-secondary-500 text-12 text-text-neutral-03">{label}</Text>
    <Text className="font-primary-600 text-15 text-text-neutral-01">{children}</Text>
  </View>
);

interface Props {
  route: Route;
  userLocation?: Coordinates;
  onPress: (route: Route) => void;
  onMore: (route: Route) => void;
}

export const RouteCard = memo(({ route, userLocation, onPress, onMore }: Props) => {
  const { formatDistance, formatWindSpeed } = useUnits();
  const [start] = route.geom.coordinates;
  const away = userLocation && start && formatDistance(geoDistance(userLocation, start));
  const speed = formatWindSpeed(route.speed);
  return (
    // No button itself: screen readers would miss the two inside it.
    <CardWrapper accessible={false} accessibilityRole="none" className="p-3" onPress={() => onPress(route)}>
      <View className="flex-row items-start gap-2">
        <View className="flex-1 gap-1">
          <Text accessibilityRole="header" className="font-primary-600 text-18 text-text-neutral-01">
            {route.title}
          </Text>
          <View className="flex-row flex-wrap items-center gap-2">
            <Text className="font-secondary-500 text-13 text-text-neutral-03">
              {`Date created: ${formatDateToMMDDYYYY(route.createdOn) || 'N/A'}`}
            </Text>
            <ReviewTag status={reviewStatusOf(route.ugc)} />
          </View>
        </View>
        {!isLockedByReview(route.ugc) && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="More options for route"
            onPress={() => onMore(route)}
            className="-mr-2 size-11 items-center justify-center active:opacity-50"
          >
            <MaterialIcon name="more-vert" size={24} />
          </Pressable>
        )}
      </View>
      <MapThumbnailButton onPress={() => onPress(route)}>
        <RouteThumbnail coordinates={route.geom.coordinates} color="#FFF" />
        {route.routeSource === 'TRACKED' && (
          <View pointerEvents="none" className="absolute top-2 left-2 rounded-full bg-black/75 px-2.5 py-1">
            <Text className="font-secondary-600 text-12 text-white">Tracked</Text>
          </View>
        )}
      </MapThumbnailButton>
      {!!route.notes && (
        <Text className="font-secondary-500 text-15 text-text-neutral-02">{route.notes}</Text>
      )}
      <View className="flex-row justify-between gap-3">
        {away && (
          <Fact label="Distance">{`${formatNumberWithCommas(Number(away.value))} ${away.unit} away`}</Fact>
        )}
        {!!route.speed && (
          <Fact label="Avg. Speed">{`${formatNumberWithCommas(Number(speed.value))} ${speed.unit}`}</Fact>
        )}
        <Fact label="Length">
          {route.distance ? `${formatDistance(route.distance, { digits: 2 }).formatted}.` : 'N/A'}
        </Fact>
      </View>
    </CardWrapper>
  );
});
