import type { Picture } from '@libs/ui/assets/picture';

import { overlayVisibilitiesV2 } from '@/map/state/catalogues/overlayVisibilities';
import { generatePoiVisibilitiesV2 } from '@/map/state/catalogues/pointVisibilities';
import { ugcVisibilityGroups } from '@/map/state/catalogues/userContentVisibilities';
import type { OverlayOption, VisibilityOption } from '@/map/state/catalogues/visibilityGroup';
import type { LayersPage } from '@/map/state/routes';

type SwitchSet = 'visibilities' | 'poiVisibilities' | 'ugcVisibilities';

export interface LayerSwitch {
  /** In its set. */
  key: string | number;
  name: string;
  label: string;
  image: Picture;
}

/** Layers that share a page and a row of the drawer. */
export interface LayerFamily {
  /** What holds its switches. */
  set: SwitchSet;
  groups: { label: string; switches: LayerSwitch[] }[];
}

interface Group {
  label: string;
  labelV2?: string;
  visibilities: (OverlayOption | VisibilityOption)[];
}

const family = (set: SwitchSet, groups: Group[]): LayerFamily => ({
  set,
  groups: groups.map(({ label, labelV2, visibilities }) => ({
    label: labelV2 ?? label,
    switches: visibilities.map((option) => ({
      key: 'poiId' in option ? option.poiId : option.name,
      name: option.name,
      label: ('labelV2' in option && option.labelV2) || String(option.label),
      image: option.image,
    })),
  })),
});

const details = 'Layer Details';

const overlays = (page: LayersPage) =>
  family('visibilities', [
    {
      label: details,
      visibilities: overlayVisibilitiesV2
        .flatMap(({ visibilities }) => visibilities)
        .filter((overlay) => overlay.page === page),
    },
  ]);

const points = generatePoiVisibilitiesV2();
const isConservation = ({ name }: { name: string }) => name === 'conservationInformation';

export const landFamily = overlays('Land');
export const waterBodiesFamily = overlays('WaterBodies');
export const depthFamily = overlays('LakeDepth');
export const routesFamily = overlays('TDRoutes');
export const poisFamily = family(
  'poiVisibilities',
  points.filter((group) => !isConservation(group)),
);
export const conservationFamily = family(
  'poiVisibilities',
  points.filter(isConservation).map((group) => ({ ...group, label: details })),
);
export const myContentFamily = family(
  'ugcVisibilities',
  ugcVisibilityGroups.map((group) => ({ ...group, label: details })),
);
