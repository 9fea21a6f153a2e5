import type { WaterPlaces } from '@/waters/data/useWaterPlaces';
import type { Water } from '@/waters/model/Water';
import type { SpeciesRequest } from '@/waters/species/SpeciesBody';

/** A list to choose from: the places of one kind. */
export interface PlaceList {
  kind: string;
  label: string;
}

/** What each tab of a water's drawer gets. */
export interface WaterTabProps {
  tabKey: string;
  water: Water;
  places: WaterPlaces;
  showPlaces: (list: PlaceList) => void;
  onOpenSpecies?: (species: SpeciesRequest) => void;
}
