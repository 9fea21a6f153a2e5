import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { FETCH_SPECIES_LIST } from '@libs/data-access/operations/species';
import { Storage } from '@libs/data-access/storage/storage';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';

import { initialOverlayVisibilities } from '@/map/state/catalogues/overlayVisibilities';
import { initialPOIVisibilities } from '@/map/state/catalogues/pointVisibilities';
import { initialUgcVisibilities } from '@/map/state/catalogues/userContentVisibilities';

import { createMapLayersStore } from './createMapLayersStore';
import { useMapLayersContext } from './MapLayersContext';
import { MapLayersProvider } from './MapLayersProvider';
import { useStoredMapLayers } from './useStoredMapLayers';

const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={client}>
    <MapLayersProvider>{children}</MapLayersProvider>
  </ApolloProvider>
);
/** The map's screen opens in a new run of the app. */
const openMap = () =>
  renderHook(
    () => {
      useStoredMapLayers();
      return useMapLayersContext();
    },
    { wrapper },
  ).result;

const sets = ['POI_VISIBILITIES', 'UGC_VISIBILITIES', 'OVERLAY_VISIBILITIES', 'SPECIES_VISIBILITIES'];
beforeEach(() => Storage.multiRemove([...sets, 'MAP_STYLE']));

const defaults = {
  poiVisibilities: initialPOIVisibilities,
  ugcVisibilities: initialUgcVisibilities,
  visibilities: initialOverlayVisibilities,
  speciesVisibilities: {},
  selectedMapStyle: 'Satellite',
};
test.each<[string, Record<string, string>, Partial<Record<keyof typeof defaults, unknown>>]>([
  ['nothing', {}, {}],
  [
    'choices of another version',
    { POI_VISIBILITIES: '{"13":false,"99":true}', UGC_VISIBILITIES: '{"0":false}' },
    {
      poiVisibilities: { ...initialPOIVisibilities, 13: false, 99: true },
      ugcVisibilities: { 0: false, 100: true, 101: true, 102: true },
    },
  ],
  ['what can not be read', { OVERLAY_VISIBILITIES: 'hydrology', SPECIES_VISIBILITIES: 'null' }, {}],
  ['the base map of a race', { MAP_STYLE: 'Duvez Oriz - Satellite' }, {}],
  ['a base map', { MAP_STYLE: 'Topographic' }, { selectedMapStyle: 'Topographic' }],
  ['a base map that is gone', { MAP_STYLE: 'Streets' }, {}],
])('with %s stored the map opens well', (_, stored, expected) => {
  Object.entries(stored).forEach(([key, value]) => Storage.setItem(key, value));
  // The phone loads at once what the first drawing names.
  const first = createMapLayersStore().getState().mapStyleObject;
  const { current } = openMap();
  expect(current).toMatchObject({ ...defaults, ...expected });
  expect([first.name, current.mapStyleObject.name]).toEqual(Array(2).fill(current.selectedMapStyle));
});

test('layers are as the user left them, but the land starts off', () => {
  const first = openMap();
  act(() => first.current.setOverlayVisibilities((now) => ({ ...now, bathymetry: true, publicLand: true })));
  act(() => first.current.setSpeciesVisibilities({ MS135: true }));
  expect(openMap().current).toMatchObject({
    visibilities: { ...initialOverlayVisibilities, bathymetry: true },
    speciesVisibilities: { MS135: true },
  });
});

test('species that another screen has loaded are offered by group', async () => {
  const species = (speciesCode: string | null, nameCommon: string, occurrenceGrouping: string) => ({
    __typename: 'Species',
    id: nameCommon,
    nameCommon,
    nameScientific: null,
    occurrenceGrouping,
    speciesCode,
    popularOrder: null,
    thumbnailUrl: null,
  });
  const speciesList = [
    species('B1', 'Brown Trout', 'Trout'),
    species('S1', 'Smallmouth', 'Bass'),
    species(null, 'Unknown', 'Trout'),
    species('R1', 'Rainbow Trout', 'Trout'),
  ];
  const map = openMap();
  expect(map.current.groupedSpeciesList).toEqual([]);
  act(() => client.writeQuery({ query: FETCH_SPECIES_LIST, data: { speciesList } as never }));
  await waitFor(() => expect(map.current.groupedSpeciesList).not.toEqual([]));
  expect(map.current.groupedSpeciesList).toEqual([
    {
      name: 'Trout',
      visibilities: [
        { name: 'Brown Trout', speciesCode: 'B1' },
        { name: 'Rainbow Trout', speciesCode: 'R1' },
      ],
    },
    { name: 'Bass', visibilities: [{ name: 'Smallmouth', speciesCode: 'S1' }] },
  ]);
});
