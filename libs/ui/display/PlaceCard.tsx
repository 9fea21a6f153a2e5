import { formatNumberWithCommas } from '@libs/common/format/numbers';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { geoDistance } from '@libs/common/geo/distances';
import { useUnits } from '@libs/common/units';
import { copyText } from '@libs/platform/sharing/clipboard';
import { IonIcon, MaterialIcon } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { CardWrapper } from './CardWrapper';

const label = 'font-secondary-500 text-13 text-text-neutral-03';
const value = 'font-primary-600 text-15 text-text-neutral-01';

interface Props {
  place?: Coordinates | null;
  userLocation?: Coordinates;
  /** The place as it is shown and copied. */
  locationText?: string;
  /** For screen readers. */
  copyLabel: string;
  moreLabel: string;
  onPress: () => void;
  /** Without it there are no three dots. */
  onMore?: () => void;
  /** The head, side by side: an icon and the texts. */
  children: ReactNode;
}

/** A list's card of something that has a place: how far off it is, and where. */
export const PlaceCard = ({
  place,
  userLocation,
  locationText,
  copyLabel,
  moreLabel,
  onPress,
  onMore,
  children,
}: Props) => {
  const { formatDistance } = useUnits();
  const away = userLocation && place && formatDistance(geoDistance(userLocation, place));
  return (
    // No button itself: screen readers would miss the three inside it.
    <CardWrapper accessible={false} accessibilityRole="none" className="p-3" onPress={onPress}>
      <View className="flex-row items-start gap-2">
        <Pressable accessibilityRole="button" onPress={onPress} className="flex-1 flex-row gap-2">
          {children}
        </Pressable>
        {onMore && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={moreLabel}
            onPress={onMore}
            className="-mr-2 size-11 items-center justify-center active:opacity-50"
          >
            <MaterialIcon name="more-vert" size={24} />
          </Pressable>
        )}
      </View>
      <View className="flex-row flex-wrap justify-between gap-x-3 gap-y-2">
        {away && (
          <View>
            <Text className={label}>Distance</Text>
            <Text className={value}>{`${formatNumberWithCommas(Number(away.value))} ${away.unit} away`}</Text>
          </View>
        )}
        <View>
          <View className="flex-row items-center gap-2">
            <Text className={label}>Location</Text>
            {!!locationText && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={copyLabel}
                hitSlop={14}
                onPress={() => void copyText(locationText)}
                className="active:opacity-50"
              >
                <IonIcon name="copy-outline" size={16} className="text-icon-neutral-03" />
              </Pressable>
            )}
          </View>
          <Text className={value}>{locationText ?? 'N/A'}</Text>
        </View>
      </View>
    </CardWrapper>
  );
};
