import type { WaterPlaces } from '@/waters/data/useWaterPlaces';
import type { Water, WaterPlace } from '@/waters/model/Water';
import type { SpeciesRequest } from '@/waters/species/SpeciesBody';

/** The places of one kind, to choose from. */
export interface PlaceList {
  kind: string;
  label: string;
  places: readonly WaterPlace[];
}

/** What each tab of a water's drawer gets. */
export interface WaterTabProps {
  tabKey: string;
  water: Water;
  places: WaterPlaces;
  showPlaces: (list: PlaceList) => void;
  onOpenSpecies?: (species: SpeciesRequest) => void;
}
