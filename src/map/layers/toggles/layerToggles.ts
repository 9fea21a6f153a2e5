import { ampli } from '@libs/data-access/ampli';
import { logCustomEvent } from '@libs/platform/services/messaging';

import type { EventPoisState } from '@/map/state/catalogues/events';
import {
  DEPTH_LAYER_KEYS,
  type OverlayName,
  type OverlayVisibilities,
  PROPERTY_LAYER_KEYS,
} from '@/map/state/catalogues/overlayVisibilities';
import type { CellCoverageVisibility, MapLayersContextValue } from '@/map/state/createMapLayersStore';
import type { MapContextValue } from '@/map/state/createMapStore';

import { LastToggledStorageEnum, rememberToggled } from './lastToggled';

const switched = <Name extends string>(names: readonly Name[], isOn: boolean) =>
  Object.fromEntries(names.map((name) => [name, isOn])) as Record<Name, boolean>;

interface HatchToggle extends Pick<MapLayersContextValue, 'setOverlayVisibilities'> {
  value: boolean;
  selected: OverlayName;
  selectedVisibilityData: { label: string };
}

export const onHatchToggle = (toggle: HatchToggle) => {
  const { value, selected, selectedVisibilityData, setOverlayVisibilities } = toggle;
  rememberToggled(LastToggledStorageEnum.HATCHES, { name: selected, label: selectedVisibilityData.label });
  setOverlayVisibilities((overlays) => ({ ...overlays, [selected]: value && !overlays[selected] }));
};

interface CellCoverageToggle extends Pick<MapLayersContextValue, 'setCurrentCellCoverageVisibility'> {
  value: boolean;
  selectedVisibilityData?: CellCoverageVisibility;
}

/** One carrier at most is shown. */
export const onCellCoverageToggle = (toggle: CellCoverageToggle) => {
  const { value, selectedVisibilityData: carrier, setCurrentCellCoverageVisibility } = toggle;
  rememberToggled(LastToggledStorageEnum.CELL_COVERAGE, {
    name: carrier?.name,
    label: carrier?.label || carrier?.name,
  });
  setCurrentCellCoverageVisibility((value && carrier) || null);
};

interface SpeciesToggle extends Pick<MapLayersContextValue, 'setSpeciesVisibilities'> {
  speciesCode: string;
  speciesName: string;
  /** Whether the species was shown before the press. */
  value: boolean;
  callback: () => void;
}

export const onSpeciesToggle = (toggle: SpeciesToggle) => {
  const { speciesCode, speciesName, value, callback, setSpeciesVisibilities } = toggle;
  rememberToggled(LastToggledStorageEnum.SPECIES, { name: speciesCode, label: speciesName });
  setSpeciesVisibilities((species) => ({ ...species, [speciesCode]: !value }));
  callback();
};

const carpSlamPlace = [-104.917508, 39.813664];

interface CarpSlamToggle
  extends
    Pick<MapContextValue, 'resetDrawers' | 'flyToPoint'>,
    Pick<MapLayersContextValue, 'setEventPoisState'> {
  val: boolean;
  carpSlamVisibilities: (keyof EventPoisState)[];
}

export const onCarpSlamToggle = (toggle: CarpSlamToggle) => {
  const { val, resetDrawers, flyToPoint, carpSlamVisibilities, setEventPoisState } = toggle;
  if (val) {
    resetDrawers();
    void flyToPoint(carpSlamPlace, 10);
    ampli.mapEventLayerApplied();
    logCustomEvent('map_event_layer_applied');
  } else ampli.mapEventLayerCleared();
  setEventPoisState((points) => ({ ...points, ...switched(carpSlamVisibilities, val) }));
  return true;
};

const isAnyOn = (names: readonly OverlayName[], overlays: OverlayVisibilities) =>
  names.some((name) => overlays[name]);

/** Whether the map tells who owns the land. */
export const isPropertyLayersActive = (overlays: OverlayVisibilities) =>
  isAnyOn(PROPERTY_LAYER_KEYS, overlays);
export const isDepthMapsActive = (overlays: OverlayVisibilities) => isAnyOn(DEPTH_LAYER_KEYS, overlays);

type OverlayToggle = Pick<MapLayersContextValue, 'visibilities' | 'setOverlayVisibilities'>;

interface PropertyToggle extends OverlayToggle {
  requestReview: (trigger: 'propertyLayerOn' | 'publicLandLayerOn') => void;
}

export const togglePropertyLayers = (toggle: PropertyToggle) => {
  const { visibilities, setOverlayVisibilities, requestReview } = toggle;
  const isOn = !isPropertyLayersActive(visibilities);
  setOverlayVisibilities((overlays) => ({ ...overlays, ...switched(PROPERTY_LAYER_KEYS, isOn) }));
  if (!isOn) return;
  requestReview('propertyLayerOn');
  requestReview('publicLandLayerOn');
};

/** Of the depth maps only the detailed one comes on. */
export const toggleDepthMaps = async ({ visibilities, setOverlayVisibilities }: OverlayToggle) => {
  const isOn = !isDepthMapsActive(visibilities);
  setOverlayVisibilities((overlays) => ({
    ...overlays,
    ...switched(DEPTH_LAYER_KEYS, false),
    navionicsBathymetry: isOn,
  }));
};
