import type { ApolloClient } from '@apollo/client';
import { SELECTED_SEARCH_COUNTRY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { getCountry } from '@libs/platform/device/device';
import { createStore } from 'zustand';

import { LocationUtil } from '@/account/model/LocationUtil';
import type { LatLng } from '@/search/model/coordinateInput';
import { firstSearchCountry } from '@/search/model/countries';

import { createPagedWaters, type ListVariables, type PagedWaters } from './createPagedWaters';

const SHOW_FAVORITES = 'SHOW_FAVORITES';

interface SelectedLocation {
  name: string | null;
  coordinates: LatLng | null;
}

export const NO_LOCATION: SelectedLocation = { name: null, coordinates: null };

export interface WaterSearchState extends PagedWaters {
  /** As typed. */
  searchQuery: string;
  setSearchQuery: (text: string) => void;
  /** Two letters. Limits what is found, and the list of waters. */
  selectedCountry: string;
  setSelectedCountry: (code: string) => void;
  /** The town round which the list of waters is sorted. */
  selectedLocation: SelectedLocation;
  setSelectedLocation: (location: SelectedLocation) => void;
  handleLocationSelection: (location: SelectedLocation) => void;
  userLocation: LatLng | null;
  setUserLocation: (position: LatLng | null) => void;
  locationPermission: boolean;
  handleLocationPermission: (isOn: boolean) => void;
  favoritesFilter: boolean;
  handleFavoritesFilter: (isOn: boolean) => void;
  /** The first page anew, or the next. What the caller gives wins over the state's own filters. */
  loadRiverList: (newSortedList: boolean, variables?: ListVariables) => Promise<void>;
  reset: () => void;
  /** For the next user of the phone. */
  forget: () => void;
}

const deviceCountry = () => {
  try {
    return getCountry();
  } catch {
    return undefined;
  }
};

interface Surroundings {
  client: ApolloClient;
  getMapCenter: () => LatLng | null;
}

export const createWaterSearchStore = ({ client, getMapCenter }: Surroundings) =>
  createStore<WaterSearchState>((set, get) => {
    const list = createPagedWaters(client, set);
    const untouched = { searchQuery: '', selectedLocation: NO_LOCATION, userLocation: null };

    const sortByUser = async () => {
      if ((await LocationUtil.requestUserLocation()) !== 'granted') return;
      set({ locationPermission: true });
      const position = await LocationUtil.grabGeolocation().catch(() => undefined);
      if (!position) return;
      const userLocation = { latitude: position.coords.latitude, longitude: position.coords.longitude };
      set({ userLocation });
      await get().loadRiverList(true, { userLocation });
    };

    return {
      ...untouched,
      listData: null,
      loadingList: true,
      locationPermission: false,
      favoritesFilter: Storage.getItem(SHOW_FAVORITES) === 'true',
      selectedCountry: firstSearchCountry(Storage.getItem(SELECTED_SEARCH_COUNTRY), deviceCountry()),

      setSearchQuery: (searchQuery) => set({ searchQuery }),
      setSelectedLocation: (selectedLocation) => set({ selectedLocation }),
      setUserLocation: (userLocation) => set({ userLocation }),
      setSelectedCountry: (selectedCountry) => {
        Storage.setItem(SELECTED_SEARCH_COUNTRY, selectedCountry);
        set({ selectedCountry });
      },
      handleFavoritesFilter: (favoritesFilter) => {
        Storage.setItem(SHOW_FAVORITES, String(favoritesFilter));
        set({ favoritesFilter });
      },
      loadRiverList: (newSortedList, variables) => {
        const { selectedLocation, userLocation, favoritesFilter } = get();
        return list.load(newSortedList, {
          userLocation: selectedLocation.coordinates ?? getMapCenter() ?? userLocation,
          favorite: favoritesFilter,
          states: [],
          ...variables,
        });
      },
      handleLocationSelection: (selectedLocation) => {
        set({ locationPermission: true, selectedLocation });
        void get().loadRiverList(true);
      },
      handleLocationPermission: (isOn) => {
        if (isOn) return void sortByUser();
        set({ locationPermission: false, userLocation: null });
        return void get().loadRiverList(true, { userLocation: null });
      },
      reset: () => {
        get().handleFavoritesFilter(false);
        set({ locationPermission: false });
        void get().loadRiverList(true, { userLocation: null });
      },
      forget: () => {
        list.forget();
        set({ ...untouched, selectedCountry: firstSearchCountry(deviceCountry()) });
      },
    };
  });
