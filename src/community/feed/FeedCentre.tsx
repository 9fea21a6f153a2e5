import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { SearchField } from '@libs/ui/inputs/SearchField';
import { spokenValue } from '@libs/ui/spokenValue';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { Card } from '@/community/shared/Card';
import { Caption, Title } from '@/community/shared/texts';
import { TYPING_PAUSE_MS } from '@/community/shared/useSearchTerm';
import { geocodePlaces } from '@/search/model/geocodePlaces';
import type { GeocodedPlace } from '@/search/model/records';

interface SelectorProps {
  cityName?: string;
  hasPosition: boolean;
  onPress: () => void;
  onReset: () => void;
}

/** Says around what the feed's distance is measured. */
export const LocationSelector = ({ cityName, hasPosition, onPress, onReset }: SelectorProps) => {
  const name = cityName ?? (hasPosition ? 'Current location' : undefined);
  return (
    <View className="flex-row items-center gap-3">
      <Card
        accessibilityLabel="Select location"
        {...spokenValue(name)}
        onPress={onPress}
        className="h-11 flex-1 flex-row items-center rounded-full bg-background-neutral-02 px-4"
      >
        <Title className="flex-1">{name ?? 'Set location...'}</Title>
        <Caption>{cityName ? '✕' : '▼'}</Caption>
      </Card>
      {cityName && (
        <TextLink label="Reset" accessibilityLabel="Reset to current location" onPress={onReset} />
      )}
    </View>
  );
};

/** The towns that fit a text, once the user pauses. None when the service fails. */
const useCities = (text: string) => {
  const [cities, setCities] = useState<GeocodedPlace[]>([]);
  if (!text && cities.length > 0) setCities([]);
  useEffect(() => {
    if (!text) return undefined;
    const request = new AbortController();
    const ask = async () => {
      const options = { country: 'us', only: { types: 'place', limit: 5 }, signal: request.signal };
      const found = await geocodePlaces(text, options).catch(() => []);
      if (!request.signal.aborted) setCities(found);
    };
    const timer = setTimeout(ask, TYPING_PAUSE_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [text]);
  return cities;
};

export const CitySearch = ({
  onPick,
  onClose,
}: {
  onPick: (city: GeocodedPlace) => void;
  onClose: () => void;
}) => {
  const [text, setText] = useState('');
  const cities = useCities(text.trim());
  return (
    <View>
      <SearchField
        autoFocus
        placeholder="Enter city name..."
        accessibilityLabel="Location search input"
        value={text}
        onChangeText={setText}
      >
        <CircleButton icon="xmark" accessibilityLabel="Close location search" onPress={onClose} />
      </SearchField>
      {cities.map((city) => (
        <Card
          key={`${city.place_name}${city.center}`}
          accessibilityLabel={`Select location: ${city.place_name}`}
          onPress={() => onPick(city)}
          className="min-h-11 justify-center border-b border-border-neutral-04 px-4"
        >
          <Title className="font-secondary">{city.place_name}</Title>
        </Card>
      ))}
    </View>
  );
};
