import type { ApolloClient } from '@apollo/client';
import type { ComponentType, ReactNode } from 'react';

import type { VudeReelsContextValue } from '@/reels/model/VudeReelsContext';

import type { MapLayersStore } from './createMapLayersStore';
import type { MapStore } from './createMapStore';
import type { ExploreFilterStore } from './exploreFilters/useExploreFilters';
import type { MapRouteParams } from './mapRouteParams';
import type { MapScreen } from './MapScreenContext';

/** What a parameter or a link word works with. The camera and the map's handle are in `map.getState()`. */
export interface MapRequest extends MapScreen {
  map: MapStore;
  layers: MapLayersStore;
  filters: ExploreFilterStore;
  client: ApolloClient;
  /** For links only. */
  reel?: VudeReelsContextValue | null;
  showToast: (content: ReactNode, duration?: number) => void;
  /** The whole record, for parameters that come together. */
  params: MapRouteParams;
}

type ParamTable = {
  [Name in keyof MapRouteParams]?: (value: NonNullable<MapRouteParams[Name]>, request: MapRequest) => unknown;
};

export type OverlayPlace = 'belowTools' | 'aboveTools';
export type ToolPlace = 'top' | 'topRight' | 'bottom';

/**
 * What a feature adds to the map's screen besides layers and drawers: it exports one such entry from its index,
 * and `src/map/mapFeatures.ts` lists it. Components take no props, and draw nothing while they aren't needed.
 */
export interface MapFeature {
  /** They place themselves over the whole screen: crosshairs, bars, dialogs. */
  overlays?: Partial<Record<OverlayPlace, ComponentType[]>>;
  /** The map places them: in a column at the upper right, or across it at the top or the bottom. */
  tools?: Partial<Record<ToolPlace, ComponentType[]>>;
  /** Each runs once when its parameter arrives, on a map that is in view. */
  params?: ParamTable;
  /** By the word in `tandrel://map/<word>`. They wait for a signed-in user. */
  linkWords?: Record<string, (request: MapRequest) => unknown>;
}
