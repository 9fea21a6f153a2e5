import { getPOIIcon } from '@libs/ui/display/getPOIIcon';
import { FontAwesome } from '@libs/ui/icons';
import { useScheme } from '@libs/ui/theme/useTheme';
import { createElement } from 'react';
import { Text, View } from 'react-native';

import type { FeedItem } from '@/community/model/feed';
import { groupInitials } from '@/community/model/groups';
import { WaterTile } from '@/community/shared/WaterTile';

const tile = 'size-4 items-center justify-center rounded-sm';

/** The kind of place where a post was made. */
export const PostPlaceIcon = ({ item: { event, paddleGroup, water, poi } }: { item: FeedItem }) => {
  const isDark = useScheme() === 'dark';
  if (event?.uuid)
    return (
      <View className={`${tile} bg-background-utilities-ochre-chip`}>
        <FontAwesome name="calendar" size={10} />
      </View>
    );
  if (paddleGroup?.uuid)
    return (
      <View className={`${tile} bg-background-brand-01`}>
        <Text aria-hidden className="font-primary-700 text-[10px] leading-3 text-text-brand-on-brand-01">
          {Array.from(groupInitials(paddleGroup.name ?? ''))[0] ?? '?'}
        </Text>
      </View>
    );
  if (water?.waterType) return <WaterTile waterType={water.waterType} />;
  if (!poi?.pointOfInterestType?.id) return null;
  return createElement(getPOIIcon(poi.pointOfInterestType.id, isDark), {
    'aria-hidden': true,
    resizeMode: 'contain',
    style: { width: 16, height: 16 },
  });
};
