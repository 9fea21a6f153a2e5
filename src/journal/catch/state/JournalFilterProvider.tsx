import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import {
  createContext,
  type PropsWithChildren,
  type SetStateAction,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';

import type { Catch } from '@/journal/model/catches';
import { type CatchFilters, filterCatches, isNarrowed } from '@/journal/model/catchFilters';
import { oncePerList } from '@/journal/model/catchLists';

export const JournalFilterDrawerType = {
  NONE: 'none',
  WATER_BODIES: 'waterBodies',
  SPECIES: 'species',
  TIME_RANGE: 'timeRange',
} as const;
export type JournalFilterDrawerType = (typeof JournalFilterDrawerType)[keyof typeof JournalFilterDrawerType];

interface Filters extends CatchFilters {
  /** These two count as filters, but narrow nothing. */
  states: string[];
  isFavorited: boolean;
}

interface State extends Filters {
  activeDrawer: JournalFilterDrawerType;
}

const initial: State = {
  species: [],
  waterbodies: [],
  timeRange: 'all',
  states: [],
  isFavorited: false,
  activeDrawer: 'none',
};

const recordOf = (state: State, change: (next: (now: State) => State) => void) => {
  const setter =
    <Name extends keyof State>(name: Name) =>
    (next: SetStateAction<State[Name]>) =>
      change((now) => ({ ...now, [name]: typeof next === 'function' ? next(now[name]) : next }));
  return {
    ...state,
    hasFiltersApplied: isNarrowed(state) || state.states.length > 0 || state.isFavorited,
    setSpecies: setter('species'),
    setWaterbodies: setter('waterbodies'),
    setStates: setter('states'),
    setTimeRange: setter('timeRange'),
    setIsFavorited: setter('isFavorited'),
    setActiveDrawer: setter('activeDrawer'),
    setFilters: (filters: Partial<Filters>) => change((now) => ({ ...now, ...filters })),
  };
};

const JournalFilterContext = createContext(recordOf(initial, () => {}));

/** Which catches the list and all insights show. It lasts until the app is closed. */
export const JournalFilterProvider = ({ children }: PropsWithChildren) => {
  const [state, setState] = useState(initial);
  useEffect(() => forgetOnSignOut(() => setState(initial)), []);
  const record = useMemo(() => recordOf(state, setState), [state]);
  return <JournalFilterContext value={record}>{children}</JournalFilterContext>;
};

export const useJournalFilters = () => useContext(JournalFilterContext);

const narrow = oncePerList((catches, species: string[], waterbodies: string[], timeRange: string) =>
  filterCatches(catches, { species, waterbodies, timeRange }),
);

/** All screens get the very same list, until the catches or the filters change. */
export const useFilterImages = (catches: readonly Catch[]) => {
  const { species, waterbodies, timeRange } = useJournalFilters();
  return narrow(catches, species, waterbodies, timeRange);
};
