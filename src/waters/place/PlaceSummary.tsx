import { FontAwesome, MaterialIcon, type MaterialIconName } from '@libs/ui/icons';
import { Text, View } from 'react-native';

import type { Place } from '@/waters/data/usePlace';

const STARS = 5;

export const StarRating = ({ rating, starSize = 16 }: { rating: number; starSize?: number }) => {
  const full = Math.floor(rating);
  const hasHalf = rating - full >= 0.5;
  return (
    <View
      accessible
      role="img"
      accessibilityLabel={`Rated ${rating.toFixed(1)} of ${STARS}`}
      className="flex-row items-center gap-0.5"
    >
      {Array.from({ length: STARS }, (_, index) =>
        index < full ? (
          <FontAwesome key={index} name="star" size={starSize} className="text-text-accent-01" />
        ) : index === full && hasHalf ? (
          <FontAwesome key={index} name="star-half-stroke" size={starSize} className="text-text-accent-01" />
        ) : (
          <FontAwesome
            key={index}
            name="star"
            iconStyle="regular"
            size={starSize}
            className="text-text-neutral-03"
          />
        ),
      )}
      <Text className="ml-1 font-secondary-500 text-13 text-text-neutral-02">{rating.toFixed(1)}</Text>
    </View>
  );
};

const amenities: [keyof Place, MaterialIconName, string][] = [
  ['parking', 'local-parking', 'Parking'],
  ['restroom', 'wc', 'Restrooms'],
  ['fee', 'attach-money', 'Fee'],
  ['fireAllowed', 'local-fire-department', 'Fires permitted'],
];

const Words = ({ children }: { children: string }) => (
  <Text className="font-secondary-500 text-13 text-text-neutral-02">{children}</Text>
);

/** One line of what matters when one is on the way to a place; nothing when nothing is known. */
export const PlaceSummary = ({ place, distance }: { place: Place; distance?: string }) => {
  const { rating, seasonalClosure } = place;
  const there = amenities.filter(([flag]) => place[flag] === true);
  const facts = Object.entries({
    distance: distance && <Words>{`${distance} away`}</Words>,
    rating: !!rating && <StarRating rating={rating} starSize={12} />,
    amenities: there.length > 0 && (
      <View
        accessible
        role="img"
        accessibilityLabel={there.map(([, , label]) => label).join(', ')}
        className="flex-row gap-1.5"
      >
        {there.map(([flag, icon]) => (
          <MaterialIcon key={flag} name={icon} size={16} className="text-text-neutral-02" />
        ))}
      </View>
    ),
    season: typeof seasonalClosure === 'boolean' && (
      <Words>{seasonalClosure ? 'Seasonal' : 'Open year round'}</Words>
    ),
  }).filter(([, fact]) => fact);
  if (facts.length === 0) return null;
  return (
    // Each fact has a dot before it. That of the first in a line lies beyond the edge.
    <View className="overflow-hidden">
      <View className="-ml-5 flex-row flex-wrap items-center gap-y-1">
        {facts.map(([key, fact]) => (
          <View key={key} className="flex-row items-center">
            <View className="mx-2 size-1 rounded-full bg-text-neutral-03" />
            {fact}
          </View>
        ))}
      </View>
    </View>
  );
};
