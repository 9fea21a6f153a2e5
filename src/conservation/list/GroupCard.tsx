import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { counted } from '@libs/common/format/texts';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { PlaceCard } from '@libs/ui/display/PlaceCard';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { Text, View } from 'react-native';

import { type ObservationGroup, placeOf } from '@/conservation/model/observation';
import type { Programme } from '@/conservation/programmes/programmes';

const small = 'font-secondary-500 text-13 text-text-neutral-03';

interface Props {
  programme: Programme;
  group: ObservationGroup;
  userLocation?: Coordinates;
  onPress: () => void;
  onMore: () => void;
}

export const GroupCard = ({ programme, group, userLocation, onPress, onMore }: Props) => {
  const first = group.items?.[0];
  const count = group.count ?? 0;
  const place = placeOf(first);
  return (
    <PlaceCard
      place={place}
      userLocation={userLocation}
      locationText={place?.map((degrees) => degrees.toFixed(5)).join(', ')}
      copyLabel="Copy coordinates"
      moreLabel="More options for group"
      onPress={onPress}
      onMore={place && onMore}
    >
      <MaterialCommunityIcon name={count > 1 ? 'folder-multiple-outline' : 'folder-outline'} size={24} />
      <View className="flex-1 gap-1">
        <View className="flex-row flex-wrap items-baseline">
          <Text className="shrink font-primary-600 text-18 text-text-neutral-01">
            {`${count > 1 ? 'Multiple Observations' : programme.cardTitle(first ?? { uuid: '' })} `}
          </Text>
          <Text className={small}>{`(${counted(count, 'observation')})`}</Text>
        </View>
        {programme.hasDateLine && (
          <Text className={small}>{`Submitted on: ${formatDateToMMDDYYYY(group.createdOn) || 'N/A'}`}</Text>
        )}
      </View>
    </PlaceCard>
  );
};
