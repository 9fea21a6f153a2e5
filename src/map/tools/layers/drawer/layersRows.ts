import { isDepthMapsActive } from '@/map/layers/toggles/layerToggles';
import { getActiveCount, getSummary } from '@/map/layers/toggles/summaries';
import { carpSlamVisibilities } from '@/map/state/catalogues/events';
import { hatchVisibilities } from '@/map/state/catalogues/overlayVisibilities';
import type { MapLayersContextValue } from '@/map/state/createMapLayersStore';
import type { WeatherVisibility } from '@/map/state/records';
import type { LayersPage } from '@/map/state/routes';
import { type LayersItem, LayersItemEnum } from '@/map/tools/layers/kit/LayersItemEnum';
import {
  conservationFamily,
  landFamily,
  type LayerFamily,
  myContentFamily,
  poisFamily,
  routesFamily,
  waterBodiesFamily,
} from '@/map/tools/layers/layerFamilies';

interface Summary {
  value: string;
  /** For when the value takes more than a line. */
  ellipsedValue?: string;
}

/** A row of the layers' drawer. */
export interface LayersRow {
  label: string;
  name: LayersItem;
  page: LayersPage;
  /** A feature flag that must be on. */
  flag?: string;
  /** What is on. */
  summarize: (layers: MapLayersContextValue, weather: WeatherVisibility | null) => Summary;
}

const familyRow = (family: LayerFamily, row: Omit<LayersRow, 'summarize'>): LayersRow => {
  const switches = family.groups.flatMap((group) => group.switches);
  const keys = new Set(switches.map(({ key }) => String(key)));
  const summarize = (layers: MapLayersContextValue) => {
    const visibilities = layers[family.set];
    const present = Object.entries(visibilities).filter(([key]) => keys.has(key));
    return {
      value: getSummary(visibilities, switches, 'key'),
      ellipsedValue: `${getActiveCount(present)} of ${present.length}`,
    };
  };
  return { ...row, summarize };
};

/** Each in the order of the drawer. */
export const overlayRows: LayersRow[] = [
  {
    label: 'Depth Charts',
    name: LayersItemEnum.LAKE_DEPTH,
    page: 'LakeDepth',
    summarize: ({ visibilities }) => ({ value: isDepthMapsActive(visibilities) ? 'On' : 'Off' }),
  },
  {
    label: 'Weather',
    name: LayersItemEnum.WEATHER,
    page: 'Weather',
    summarize: (_, weather) => ({ value: weather?.label ?? 'Off' }),
  },
  familyRow(landFamily, { label: 'Land & Property', name: LayersItemEnum.LAND, page: 'Land' }),
  {
    label: 'Cell Coverage',
    name: LayersItemEnum.CELL_COVERAGE,
    page: 'CellCoverage',
    summarize: ({ currentCellCoverageVisibility: carrier }) => ({ value: carrier?.label ?? 'Off' }),
  },
  {
    label: 'Hatches',
    name: LayersItemEnum.HATCHES,
    page: 'Hatches',
    flag: 'cicada-layer',
    summarize: ({ visibilities }) => ({
      value: visibilities.cicadaHatch
        ? (hatchVisibilities.find(({ name }) => name === 'cicadaHatch')?.label ?? '')
        : 'Off',
    }),
  },
];

export const customizationRows: LayersRow[] = [
  familyRow(routesFamily, {
    label: 'Routes',
    name: LayersItemEnum.ROUTES,
    page: 'TDRoutes',
    flag: 'waterbody-routes',
  }),
  familyRow(waterBodiesFamily, {
    label: 'Water Bodies',
    name: LayersItemEnum.WATER_BODIES,
    page: 'WaterBodies',
  }),
  familyRow(poisFamily, { label: 'Points of Interest', name: LayersItemEnum.POIS, page: 'POI' }),
  familyRow(myContentFamily, { label: 'My Content', name: LayersItemEnum.MY_CONTENT, page: 'MyContent' }),
  familyRow(conservationFamily, {
    label: 'Conservation',
    name: LayersItemEnum.CONSERVATION,
    page: 'Conservation',
  }),
  {
    label: 'Carp Slam',
    name: LayersItemEnum.CARP_SLAM,
    page: 'CarpSlam',
    flag: 'carp-slam',
    summarize: ({ eventPoisState }) => ({
      value: getSummary(eventPoisState, carpSlamVisibilities),
      ellipsedValue: `${getActiveCount(Object.entries(eventPoisState))} of ${carpSlamVisibilities.length}`,
    }),
  },
];
