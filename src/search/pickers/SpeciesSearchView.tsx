import { useQuery } from '@apollo/client/react';
import { FETCH_SPECIES_LIST } from '@libs/data-access/operations/species';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { Spinner } from '@libs/ui/display/Spinner';
import { Button, cn } from '@libs/ui/UiKit';
import { useDebouncedValue } from '@libs/ui/useDebouncedValue';
import { useState } from 'react';
import { Text, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ResultList } from '@/search/results/ResultList';
import { ResultsHeading } from '@/search/results/ResultsHeading';
import { SearchMessage } from '@/search/results/SearchMessage';

import { SearchInputBar } from './SearchInputBar';
import { type PickedSpecies, SpeciesSearchItem } from './SpeciesSearchItem';

const FADE = 300;

const matching = (species: PickedSpecies[], query: string) =>
  species.filter(({ nameCommon, speciesCode }) =>
    [nameCommon, speciesCode].some((text) => (text ?? '').toLowerCase().includes(query.toLowerCase())),
  );

/** A fish that the list doesn't know. */
const ownSpecies = (name: string): PickedSpecies => ({
  id: name,
  nameCommon: name,
  occurrenceGrouping: 'unknown',
  speciesCode: name.toLowerCase().replace(/\s+/g, '-'),
});

interface Props {
  /** Shown until the user searches. */
  suggestedSpecies: PickedSpecies[];
  onResultPress: (species: PickedSpecies) => void;
  /** The common name of the one that is chosen. */
  selectedSpecies?: string | null;
  className?: string;
}

/** Picks a fish: a suggested one, one from the list of all, or one by any name. */
export const SpeciesSearchView = ({ suggestedSpecies, onResultPress, selectedSpecies, className }: Props) => {
  const [query, setQuery] = useState('');
  const [isFocused, setFocused] = useState(false);
  const isOnline = useIsOnline();
  const { data, loading, error, refetch } = useQuery(FETCH_SPECIES_LIST, {
    variables: { isEnabledJournal: true },
    fetchPolicy: 'cache-and-network',
  });
  const name = query.trim();
  const isSearching = isFocused || name !== '';
  const matches = matching(data?.speciesList ?? [], isSearching ? query : '');

  // One panel fades out before the other takes its place.
  const wanted = isSearching || suggestedSpecies.length === 0 ? 'results' : 'suggested';
  const phase = useDebouncedValue(wanted, FADE);
  const opacity = phase === wanted ? 1 : 0;
  const fading = useAnimatedStyle(() => ({ opacity: withTiming(opacity, { duration: FADE }) }));

  const list = (title: string, species: PickedSpecies[]) => (
    <ResultList
      data={species}
      keyExtractor={({ id, nameCommon }, index) => id || nameCommon || String(index)}
      ListHeaderComponent={species.length > 0 ? <ResultsHeading title={title} /> : undefined}
      renderItem={({ item, index }) => (
        <SpeciesSearchItem
          item={item}
          onPress={onResultPress}
          isSelected={item.nameCommon === (selectedSpecies ?? '')}
          isLastResult={index === species.length - 1}
        />
      )}
    />
  );

  const panel = () => {
    if (phase === 'suggested') return list('Suggested Species', suggestedSpecies);
    if (matches.length > 0) return list(`Search Results (${matches.length})`, matches);
    // A typed name can be used at once: on the water the list may never come.
    if (loading && !data && isOnline && !name) return <Spinner label="Loading species" className="mt-12" />;
    const takeName = (
      <Button variant="neutral-01" className="self-center" onPress={() => onResultPress(ownSpecies(name))}>
        <Button.Text>{`Tap to use ${name || 'this name'}`}</Button.Text>
      </Button>
    );
    const retry = () => void refetch();
    if (!data)
      return (
        <View className="gap-4 p-4">
          <LoadNotice what="the species" loading={loading} error={error} retry={retry} />
          {!!name && takeName}
        </View>
      );
    return (
      <SearchMessage title="No species found" hint="Try searching with different terms or">
        {takeName}
      </SearchMessage>
    );
  };

  return (
    <View className={cn('flex-1', className)}>
      {!!selectedSpecies && (
        <Text className="px-4 pt-2 font-secondary-500 text-15 text-text-neutral-01">
          <Text className="font-secondary-700">Selected:</Text> {selectedSpecies}
        </Text>
      )}
      <SearchInputBar
        className="mx-4 my-2"
        value={query}
        onChangeText={setQuery}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
      />
      <Animated.View style={[{ flex: 1 }, fading]}>{panel()}</Animated.View>
    </View>
  );
};
