import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';

import { FlowStationSearchView, HydrologySearchView, SearchBar, SpeciesSearchView } from '@/search';

import { type GalleryArea, Specimen } from './Specimen';

const suggested = ['Brown Trout', 'Rainbow Trout'].map((nameCommon) => ({
  nameCommon,
  occurrenceGrouping: 'Trout',
}));

const Framed = ({ name, children }: { name: string; children: ReactNode }) => (
  <Specimen name={name}>
    <View testID={name} className="h-80 w-full overflow-hidden rounded-xl border border-border-neutral-04">
      {children}
    </View>
  </Specimen>
);

const Content = () => {
  const [text, setText] = useState('');
  const [water, setWater] = useState<{ id: string | number; name: string }>();
  const [gauge, setGauge] = useState<string | null>();
  const [species, setSpecies] = useState('Brown Trout');
  return (
    <>
      <Specimen name="SearchBar">
        <SearchBar roundedBorders className="w-full" value={text} onChangeText={setText} />
        <SearchBar disabled className="w-full" onSearchBarPress={() => setText('')} />
      </Specimen>
      <Framed name="HydrologySearchView">
        <HydrologySearchView onResultPress={setWater} />
      </Framed>
      <Framed name="FlowStationSearchView">
        <FlowStationSearchView
          bodyOfWaterId={water && String(water.id)}
          bodyOfWaterName={water?.name}
          selectedLocationCoords={[-111.73, 45.35]}
          onResultPress={({ name }) => setGauge(name)}
        />
      </Framed>
      {!!gauge && <Text className="font-secondary-500 text-14 text-text-neutral-01">Gauge: {gauge}</Text>}
      <Framed name="SpeciesSearchView">
        <SpeciesSearchView
          suggestedSpecies={suggested}
          selectedSpecies={species}
          onResultPress={({ nameCommon }) => setSpecies(nameCommon)}
        />
      </Framed>
    </>
  );
};

export const search: GalleryArea = { title: 'Search', Content };
