import { useUnits } from '@libs/common/units/useUnits';
import { tdAmpli } from '@libs/data-access/ampli';
import { useState } from 'react';

import { radiusChoices } from '@/community/model/radiusChoices';
import { FilterSheet } from '@/community/shared/FilterSheet';
import { PillChoices } from '@/community/shared/Pill';
import { Title } from '@/community/shared/texts';
import type { GeocodedPlace } from '@/search/model/records';

import { CitySearch, LocationSelector } from './FeedCentre';

interface FeedFilters {
  from: 'everyone' | 'following';
  radiusMiles?: number;
  /** In place of the user's position. */
  city?: GeocodedPlace;
}

export const NO_FILTERS: FeedFilters = { from: 'everyone' };

const audiences = [
  { value: 'everyone', label: 'Everyone' },
  { value: 'following', label: 'Following' },
] as const;

interface Props {
  visible: boolean;
  filters: FeedFilters;
  hasPosition: boolean;
  /** Asks for the permission, if that is what is missing. */
  onAskForPosition: () => Promise<void>;
  onChange: (filters: FeedFilters) => void;
  onClose: () => void;
}

export const FeedFilterSheet = ({
  visible,
  filters,
  hasPosition,
  onAskForPosition,
  onChange,
  onClose,
}: Props) => {
  const { system } = useUnits();
  const [isSearching, setSearching] = useState(false);
  if (!visible && isSearching) setSearching(false);
  const change = (changes: Partial<FeedFilters>) => onChange({ ...filters, ...changes });
  return (
    <FilterSheet
      visible={visible}
      title="Feed filters"
      closeLabel="Close feed filters"
      onClose={onClose}
      onReset={() => {
        setSearching(false);
        onChange(NO_FILTERS);
      }}
    >
      <Title>Show posts from</Title>
      <PillChoices
        role="tab"
        choices={audiences}
        announce={(label) => `${label} feed`}
        value={filters.from}
        onChange={(from) => {
          if (from === filters.from) return;
          tdAmpli.communityFeedTabSwitched({ tab: from });
          change({ from });
        }}
      />
      {filters.from === 'everyone' && (
        <>
          <Title>Distance</Title>
          <PillChoices
            choices={radiusChoices(system === 'metric')}
            announce={(label) => `Filter by ${label}`}
            value={filters.radiusMiles}
            onChange={(radiusMiles, label) => {
              tdAmpli.communityFeedDistanceRadiusTapped({ feed_distance_radius: label });
              change({ radiusMiles });
            }}
          />
          <Title>From</Title>
          {isSearching ? (
            <CitySearch
              onClose={() => setSearching(false)}
              onPick={(city) => {
                tdAmpli.communityFeedSearchResultTapped({ feed_search_result: city.place_name });
                setSearching(false);
                change({ city });
              }}
            />
          ) : (
            <LocationSelector
              cityName={filters.city?.place_name}
              hasPosition={hasPosition}
              onPress={async () => {
                tdAmpli.communityFeedSearchLocationTapped();
                await onAskForPosition();
                setSearching(true);
              }}
              onReset={() => {
                tdAmpli.communityFeedSearchResetTapped();
                change({ city: undefined });
              }}
            />
          )}
        </>
      )}
    </FilterSheet>
  );
};
