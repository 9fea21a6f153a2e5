import { cn, FontAwesome, normalize } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import type { RecentSearchResult, WaterSearchItem } from '@/search/model/records';

import { ResultGroup } from './ResultGroup';
import { ResultRow } from './ResultRow';
import { ResultsHeading } from './ResultsHeading';

export interface BrowseProps {
  resultsData?: WaterSearchItem[];
  onPress?: (item: WaterSearchItem) => void;
  recentSearches?: string[];
  /** Without it no recent terms are shown. */
  onRecentSearchPress?: (term: string) => void;
  onClearRecentSearches?: () => void;
  recentResults?: RecentSearchResult[];
  /** Without it no recent results are shown. */
  onRecentResultPress?: (stored: RecentSearchResult) => void;
  onClearRecentResults?: () => void;
  resultClassName?: string;
}

const textOnly = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** What an older version of the app has stored may have any shape. */
const cleaned = (stored: RecentSearchResult) => ({
  ...stored,
  states: stored.states ? [stored.states].flat() : undefined,
  distance: typeof stored.distance === 'number' ? stored.distance : undefined,
  address: textOnly(stored.address),
  description: textOnly(stored.description),
  stored,
});

/** Each kind counts its ids for itself. */
const identityOf = ({ type, id, waterId }: WaterSearchItem) => {
  const identity = id ?? waterId;
  return identity && `${type} ${String(identity).replace(/^(mapbox-.*)-\d+$/, '$1')}`;
};

/** Before anything is typed: what the user has searched for and seen, and what is near. */
export const BrowseResults = ({
  resultsData = [],
  onPress,
  recentSearches = [],
  onRecentSearchPress,
  onClearRecentSearches,
  recentResults = [],
  onRecentResultPress,
  onClearRecentResults,
  resultClassName,
}: BrowseProps) => {
  const terms = recentSearches.slice(0, 5);
  const seen = new Set(recentResults.map(identityOf));
  const nearby = resultsData.filter((item) => !identityOf(item) || !seen.has(identityOf(item))).slice(0, 5);
  return (
    <>
      {terms.length > 0 && onRecentSearchPress && (
        <View>
          <ResultsHeading title="Recent Searches" onClear={onClearRecentSearches} />
          {terms.map((term, index) => (
            <ResultRow
              key={`search-${index}`}
              onPress={() => onRecentSearchPress(term)}
              className={cn(
                'min-h-12',
                index === 0 && 'rounded-t-xl',
                index === terms.length - 1 ? 'rounded-b-xl' : 'border-b border-border-neutral-04',
              )}
            >
              <View
                className="items-center justify-center rounded-md bg-background-utilities-gray-green-chip"
                style={{ width: normalize(28), height: normalize(28) }}
              >
                <FontAwesome name="magnifying-glass" iconStyle="regular" size={16} />
              </View>
              <Text numberOfLines={1} className="flex-1 font-secondary-500 text-16 text-text-neutral-01">
                {term}
              </Text>
            </ResultRow>
          ))}
        </View>
      )}
      {recentResults.length > 0 && onRecentResultPress && (
        <View>
          <ResultsHeading title="Recently Viewed" onClear={onClearRecentResults} />
          <ResultGroup
            items={recentResults.slice(0, 3).map(cleaned)}
            onPress={({ stored }) => onRecentResultPress(stored)}
            resultClassName={resultClassName}
          />
        </View>
      )}
      {nearby.length > 0 && (
        <View>
          <ResultsHeading title="Nearby" />
          <ResultGroup items={nearby} onPress={onPress} resultClassName={resultClassName} />
        </View>
      )}
    </>
  );
};
