import { navigationRef } from '@libs/common/app/navigationRef';
import { Storage } from '@libs/data-access/storage/storage';
import { searchIndex } from '@libs/platform/services/hostedSearch';
import { useNavigation } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { type PropsWithChildren, type ReactElement, useLayoutEffect } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';

import { useMapStore } from '@/map/state/MapContext';
import { MapProvider } from '@/map/state/MapProvider';
import { VudeReelsContext } from '@/reels/model/VudeReelsContext';

import {
  FlowStationSearchView,
  HydrologySearchView,
  SearchHeader,
  SearchMap,
  SpeciesSearchView,
  WaterSearchProvider,
  WaterSearchScreen,
} from '.';
import type { SearchRouteProps } from './screen/SearchRouteProps';

vi.mock('@libs/platform/services/hostedSearch', () => ({ searchIndex: vi.fn() }));
const index = vi.mocked(searchIndex);

const centerPoint = '{"type":"Point","coordinates":[-111,45]}';
const hit = (id: number, name: string, more = {}) => ({
  objectID: name,
  id,
  name,
  type: 'RIVER',
  centerPoint,
  ...more,
});
const type = (text: string) => fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
const press = async (text: string | RegExp) => fireEvent.click(await screen.findByText(text));
const providers = [MapProvider, WaterSearchProvider];

let backend: ReturnType<typeof connectBackend>;
beforeEach(() => {
  backend = connectBackend();
  index.mockReset().mockResolvedValue([]);
});

const Search = ({ route }: SearchRouteProps) => {
  const props = { route, navigation: useNavigation<SearchRouteProps['navigation']>() };
  return (
    <>
      <SearchHeader {...props} />
      <WaterSearchScreen {...props} />
    </>
  );
};

const openSearch = async (options: Parameters<typeof renderScreens>[1] = {}) => {
  await renderScreens({ Map: () => null, Search }, { providers, ...options });
  act(() => navigationRef.navigate('Search', { prevScreen: 'Map' }));
};
const show = (view: ReactElement) => renderScreens({ Picker: () => view }, { providers });

test('a late answer for an older text is dropped, and a further letter folds the sections', async () => {
  let answerLate: (hits: object[]) => void;
  const late = new Promise<object[]>((resolve) => (answerLate = resolve));
  const forks = [1, 2, 3, 4, 5, 6].map((id) => hit(id, `Fork ${id}`));
  index.mockImplementation(async (_, { query }) => (query === 'f' ? late : forks));
  await openSearch();
  type('f');
  type('fo');
  await press('1 more');
  await act(async () => answerLate([hit(9, 'Firehole')]));
  expect(screen.queryByText('Firehole')).toBeNull();
  expect(screen.getByText('Fork 6')).toBeTruthy();

  type('for');
  expect(screen.queryByText('Fork 6')).toBeNull();
});

test('a search that takes long says so over the results of the text before', async () => {
  let answer: (hits: object[]) => void;
  const late = new Promise<object[]>((resolve) => (answer = resolve));
  index.mockImplementation(async (_, { query }) => (query === 'ruby' ? late : [hit(1, 'Madison River')]));
  await openSearch();
  type('mad');
  await screen.findByText('Madison River');
  type('ruby');
  await screen.findByText('Searching…');
  expect(screen.getByText('Madison River')).toBeTruthy();
  await act(async () => answer([hit(2, 'Ruby River')]));
  await screen.findByText('Ruby River');
  await waitFor(() => expect(screen.queryByText('Searching…')).toBeNull());
});

test('of results that share an id, as towns of one name do, none outlives its text', async () => {
  index.mockImplementation(async (_, { query }) =>
    query === 'f' ? [hit(1, 'Franklin'), hit(1, 'Franklin')] : [hit(2, 'Ruby River')],
  );
  await openSearch();
  type('f');
  await waitFor(() => expect(screen.getAllByText('Franklin')).toHaveLength(2));
  type('r');
  await screen.findByText('Ruby River');
  expect(screen.queryByText('Franklin')).toBeNull();
});

test('a chosen lake goes to the map and to the head of the recent ones, whatever was stored', async () => {
  index.mockResolvedValue([
    hit(1, 'Lost', { centerPoint: '{' }),
    hit(3, 'Nowhere', { centerPoint: undefined }),
    hit(2, 'Ennis Lake', { type: 'LAKE', state: 'MT' }),
  ]);
  await openSearch({ stored: { recentSearchTerms: '[7,"ENNIS","ruby"]', recentSearchResults: '[null]' } });
  type(' ennis ');
  await press('Lost');
  await press('Nowhere');
  await press('Ennis Lake');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'Map',
    params: {
      selectedWater: {
        id: 2,
        waterType: 'STILL_WATER',
        states: ['MT'],
        centerOfWater: { coordinates: [-111, 45] },
      },
    },
  });
  expect(Storage.getItem('recentSearchTerms')).toBe('["ennis","ruby"]');
  expect(JSON.parse(Storage.getItem('recentSearchResults')!)).toMatchObject([{ id: 2, states: 'MT' }]);
});

test('a recent result tells how far it is by now, and is not taken for another kind with its number', async () => {
  const lake = {
    id: 2,
    name: 'Ennis Lake',
    type: 'LAKE',
    distance: 0.4,
    centerPoint: JSON.parse(centerPoint),
  };
  const Traveller = ({ children }: PropsWithChildren) => {
    const map = useMapStore();
    useLayoutEffect(() => map.getState().setUserLocationCoords([-111, 46]), [map]);
    return children;
  };
  index.mockResolvedValue([hit(2, 'Ruby River')]);
  await openSearch({
    providers: [...providers, Traveller],
    stored: { recentSearchResults: JSON.stringify([lake]) },
  });
  await screen.findByText('69.1 miles away');
  await press('Ruby River');
  expect(JSON.parse(Storage.getItem('recentSearchResults')!)).toMatchObject([
    { type: 'RIVER' },
    { type: 'LAKE' },
  ]);
});

test('a failed search says so and can be tried again, in the chosen country', async () => {
  index.mockRejectedValue(new Error('No answer'));
  await openSearch();
  await press('Canada');
  await screen.findByText('Try again');
  index.mockResolvedValue([hit(1, 'Bow River')]);
  await press('Try again');
  await screen.findByText('Bow River');
  expect(index.mock.lastCall![1]).toMatchObject({ filters: 'country:CA', aroundLatLngViaIP: true });
  expect(Storage.getItem('selectedSearchCountry')).toBe('CA');
});

test('for a reel only its rivers are listed, and the chosen one goes to the design', async () => {
  const reel = {
    currentStepKey: 'choose-location',
    selectedZoomLevel: 'med',
    calculatedZooms: { med: 11 },
    setSelectedReelWater: vi.fn(),
    setIsSearchingWaters: vi.fn(),
  };
  const Reel = ({ children }: PropsWithChildren) => (
    <VudeReelsContext value={reel as never}>{children}</VudeReelsContext>
  );
  index.mockResolvedValue([
    hit(1, 'Odell Creek'),
    hit(2, 'Ruby River', { subTypeName: 'hydrology', uuid: 'ruby' }),
  ]);
  await openSearch({ providers: [...providers, Reel] });
  await screen.findByText('Ruby River');
  expect(screen.queryByText('Odell Creek')).toBeNull();
  await press('Ruby River');
  expect(reel.setSelectedReelWater).toHaveBeenCalledWith(expect.objectContaining({ id: 2 }));
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ flyToCoords: [-111, 45], flyToCoordsZoom: 11 });
  // Chosen again from the recent ones, it must still be drawn on the reel.
  expect(JSON.parse(Storage.getItem('recentSearchResults')!)).toMatchObject([{ uuid: 'ruby' }]);
});

test('the water picker asks once for a burst of keys, and lists waters only', async () => {
  await show(<HydrologySearchView onResultPress={vi.fn()} />);
  await screen.findByText('Search for water bodies');
  index.mockResolvedValue([
    hit(1, 'Ruby River', { states: ['MT', 'ID'], length: '12' }),
    hit(1, 'Ruby Dam', { type: 'POI' }),
  ]);
  ['r', 'ru', 'rub'].forEach(type);
  await screen.findByText('MT, ID - 12.0 miles');
  expect(screen.queryByText('Ruby Dam')).toBeNull();
  expect(index.mock.calls.map(([, { query }]) => query)).toEqual(['', 'rub']);
});

test('the gauge picker tells a failure from a water without gauges', async () => {
  backend.refuse('fetchWaterFlowSites');
  await show(
    <>
      <FlowStationSearchView bodyOfWaterId="" onResultPress={vi.fn()} />
      <FlowStationSearchView bodyOfWaterId="1" onResultPress={vi.fn()} />
    </>,
  );
  await screen.findByText('No flow stations found');
  await screen.findByText('Error loading flow stations');
  expect(backend.sent('fetchWaterFlowSites')).toHaveLength(1);
});

test('the species picker finds a known fish, and takes any other by its name', async () => {
  const onResultPress = vi.fn();
  await show(
    <SpeciesSearchView suggestedSpecies={[{ nameCommon: 'Grayling' }]} onResultPress={onResultPress} />,
  );
  await screen.findByText('Suggested Species');
  type('brown tr');
  await screen.findByText('Search Results (1)');
  type(' Moon  Fish ');
  await press('Tap to use Moon Fish');
  expect(onResultPress).toHaveBeenCalledWith({
    id: 'Moon  Fish',
    nameCommon: 'Moon  Fish',
    occurrenceGrouping: 'unknown',
    speciesCode: 'moon-fish',
  });
});

test('species that could not be loaded offer another try, and a typed name is still taken', async () => {
  const recover = backend.refuse('Species');
  await show(<SpeciesSearchView suggestedSpecies={[]} onResultPress={vi.fn()} />);
  type('brown tr');
  const retry = await screen.findByText('Try again');
  expect(screen.queryByText('No species found')).toBeNull();
  expect(screen.getByText('Tap to use brown tr')).toBeTruthy();
  recover();
  fireEvent.click(retry);
  await screen.findByText('Search Results (1)');
});

test("the search over a picker's map sends no position rather than 0, 0", async () => {
  await show(<SearchMap userLocation={[0, 0]} onFlyToCoords={vi.fn()} />);
  await waitFor(() => expect(backend.sent('BodiesOfWaterSearch')).toEqual([{ searchQuery: '' }]));
});
