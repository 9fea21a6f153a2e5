import { createStore } from 'zustand';

import { storeContext } from '@/map/state/storeContext';

import { mapUserFriendlyAttributesToApiAttributes } from './options';

/** Which of the filters' drawers is open. */
export const FilterDrawerType = {
  NONE: 'none',
  SPECIES: 'species',
  ACCESS: 'access',
  RAPIDS: 'rapids',
  AMENITIES: 'amenities',
} as const;
export type FilterDrawerType = (typeof FilterDrawerType)[keyof typeof FilterDrawerType];

type Names = readonly string[];
type Update = Names | ((current: Names) => Names);
const apply = (update: Update, current: Names) => (typeof update === 'function' ? update(current) : update);

/** Which waters the map brings out. It starts empty each time the app starts. */
export interface ExploreFilterState {
  /** Common names, in the order in which they were chosen. */
  species: Names;
  /** The chosen labels, with one class of rapids at most. */
  userFriendlyAttributes: Names;
  /** The same as waters and the server have them, one for each label. */
  attributes: Names;
  activeDrawer: FilterDrawerType;
  setFilters: (filters: Pick<ExploreFilterState, 'species' | 'userFriendlyAttributes'>) => void;
  setSpecies: (update: Update) => void;
  setUserFriendlyAttributes: (update: Update) => void;
  setActiveDrawer: (drawer: FilterDrawerType) => void;
}

const empty = {
  species: [],
  userFriendlyAttributes: [],
  attributes: [],
  activeDrawer: FilterDrawerType.NONE,
};

const choosing = (userFriendlyAttributes: Names) => ({
  userFriendlyAttributes,
  attributes: mapUserFriendlyAttributesToApiAttributes(userFriendlyAttributes),
});

export const createExploreFilterStore = () =>
  createStore<ExploreFilterState>()((set) => ({
    ...empty,
    setFilters: ({ species, userFriendlyAttributes }) =>
      set({ species, ...choosing(userFriendlyAttributes) }),
    setSpecies: (update) => set(({ species }) => ({ species: apply(update, species) })),
    setUserFriendlyAttributes: (update) =>
      set(({ userFriendlyAttributes }) => choosing(apply(update, userFriendlyAttributes))),
    setActiveDrawer: (activeDrawer) => set({ activeDrawer }),
  }));

export type ExploreFilterStore = ReturnType<typeof createExploreFilterStore>;

const ignore = () => undefined;

/** Without a provider nothing is filtered, and nothing can be. */
const context = storeContext<ExploreFilterState>(
  createStore(() => ({
    ...empty,
    setFilters: ignore,
    setSpecies: ignore,
    setUserFriendlyAttributes: ignore,
    setActiveDrawer: ignore,
  })),
);

export const FilterContext = context.Context;
export const useExploreFilters = context.useSelected;
export const useExploreFilterStore = context.useStoreApi;
