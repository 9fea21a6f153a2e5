import type { Picture } from '@libs/ui/assets/picture';
import { createStore } from 'zustand';

import { type EventPoisState, initialEventPoisState } from './catalogues/events';
import { initialOverlayVisibilities, type OverlayVisibilities } from './catalogues/overlayVisibilities';
import {
  generatePoiVisibilitiesV2,
  initialPOIVisibilities,
  type PoiVisibilities,
} from './catalogues/pointVisibilities';
import type { SpeciesGroup, SpeciesVisibilities } from './catalogues/useGetSpeciesVisibilities';
import { initialUgcVisibilities, type UgcVisibilities } from './catalogues/userContentVisibilities';
import type { VisibilityGroup } from './catalogues/visibilityGroup';
import { type Setters, settersFor } from './setters';
import { readStoredStyleName, readStoredVisibilities } from './storedVisibilities';
import { greenMapStyle, type MapStyle, mapStyles } from './styles/mapStyles';

/** The mobile carrier whose coverage is drawn. */
export interface CellCoverageVisibility {
  name: string;
  label: string;
  image: Picture;
}

const styleNamed = (name: string): MapStyle | undefined => mapStyles.find((style) => style.name === name);

/** That of the last run. A base map for one event isn't brought back. */
const chosenStyle = () => {
  const name = readStoredStyleName();
  return styleNamed(name === greenMapStyle.name ? 'Satellite' : name);
};

const initialMembers = () => ({
  visibilities: initialOverlayVisibilities as OverlayVisibilities,
  poiVisibilities: initialPOIVisibilities as PoiVisibilities,
  /** While the user picks a gauge for My Waters, `poiVisibilities` are not their own, and aren't stored. */
  addToMyWatersMode: false,
  ugcVisibilities: initialUgcVisibilities as UgcVisibilities,
  speciesVisibilities: {} as SpeciesVisibilities,
  eventPoisState: initialEventPoisState as EventPoisState,
  currentCellCoverageVisibility: null as CellCoverageVisibility | null,
  /** The base map that is drawn. The phone loads what stands here first. */
  mapStyleObject: (chosenStyle() ?? styleNamed('Satellite') ?? mapStyles[0]) as MapStyle,
  /** The name of the one that the user chose. */
  selectedMapStyle: null as string | null,
});

type Members = ReturnType<typeof initialMembers>;

interface Catalogues {
  poiVisibilitiesV2: VisibilityGroup[];
  /** Empty until a screen has loaded the species. */
  groupedSpeciesList: SpeciesGroup[];
  initialSpeciesVisibilities: SpeciesVisibilities;
}

/** Each brings back what the user chose last. */
interface Loaders {
  getPreviousPOIVisibilities: () => void;
  getPreviousUgcVisibilities: () => void;
  getPreviousOverlayVisibilities: () => void;
  getPreviousSpeciesVisibilities: () => void;
  getMapStyleObject: () => void;
  /** Also ends `addToMyWatersMode`. Outside of it nothing happens. */
  cancelAddMyWaterState: () => void;
}

export type MapLayersContextValue = Members &
  Omit<Setters<Members>, 'setVisibilities'> & {
    setOverlayVisibilities: Setters<Members>['setVisibilities'];
  } & Catalogues &
  Loaders;

export const createMapLayersStore = () =>
  createStore<MapLayersContextValue>()((set, get) => {
    const members = initialMembers();
    const { setVisibilities, ...setters } = settersFor<Members>(members, set);
    return {
      ...members,
      ...setters,
      setOverlayVisibilities: setVisibilities,

      poiVisibilitiesV2: generatePoiVisibilitiesV2(),
      groupedSpeciesList: [],
      initialSpeciesVisibilities: {},

      getPreviousPOIVisibilities: () =>
        set({
          poiVisibilities: { ...initialPOIVisibilities, ...readStoredVisibilities('POI_VISIBILITIES') },
        }),
      cancelAddMyWaterState: () => {
        if (!get().addToMyWatersMode) return;
        get().getPreviousPOIVisibilities();
        set({ addToMyWatersMode: false });
      },
      getPreviousUgcVisibilities: () =>
        set({
          ugcVisibilities: { ...initialUgcVisibilities, ...readStoredVisibilities('UGC_VISIBILITIES') },
        }),
      getPreviousOverlayVisibilities: () =>
        set({
          visibilities: { ...initialOverlayVisibilities, ...readStoredVisibilities('OVERLAY_VISIBILITIES') },
        }),
      getPreviousSpeciesVisibilities: () =>
        set({
          speciesVisibilities:
            readStoredVisibilities('SPECIES_VISIBILITIES') ?? get().initialSpeciesVisibilities,
        }),
      getMapStyleObject: () => {
        const style = chosenStyle();
        if (style) set({ mapStyleObject: style, selectedMapStyle: style.name });
      },
    };
  });

export type MapLayersStore = ReturnType<typeof createMapLayersStore>;
