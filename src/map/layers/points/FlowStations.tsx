/*
 * Draws flow stations as two symbol layers over one source, icons first and names from a nearer
 * zoom. Both share one filter and one visibility, so a station never keeps its name when its icon
 * is filtered out. Zooms and priority come from the icon model; the props decide whether icons may
 * overlap, whether they wait for their zoom, and which station is left out. A tap goes to the
 * caller's handler and then to the query log.
 */
import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { type OnPressEvent, SymbolLayer, VectorSource } from '@libs/map-view';
import type { Feature, Point } from 'geojson';

import { composeFilter } from '@/map/layers/composeFilter';
import {
  compileIconStyle,
  compileLabelStyle,
  ICON_PRIORITY,
  ICON_ZOOM,
} from '@/map/layers/iconModel/mapIconModel';
import { FlowSiteVisibilityId } from '@/map/state/catalogues/pointVisibilities';
import { type Expression, visibleIf } from '@/map/state/layerKit/expressions';
import { isPointFeature } from '@/map/state/layerKit/isPointFeature';
import { logMapQuery } from '@/map/state/logMapQuery';
import { useMapStore } from '@/map/state/MapContext';
import type { MapStyle } from '@/map/state/styles/mapStyles';

import { pointLabelStyle } from './pointLabelStyle';
import type { PointLayerProps } from './PointLayerProps';

/** What every map that shows flow stations says. */
export interface FlowStationsProps extends PointLayerProps {
  /** Of the base map. */
  mode?: MapStyle['mode'];
  /** Off while the user picks a station: then all of them show, from however far. */
  isZoomFilteringOn: boolean;
  /**
   * Its presence alone matters here: it lets the icons overlap.
   */
  selectedWater?: BodyOfWater | null;
  /**
   * If it is missing, the source takes no taps and nothing is logged.
   */
  onFlowSitePress?: (feature: Feature<Point>) => void;
}

interface Props extends FlowStationsProps {
  /** Of the source and its main layer. */
  id: string;
  url: string;
  sourceLayerID: string;
  hiddenCountries?: readonly string[];
}

const LONGEST_NAME = 24;
const name: Expression = ['get', 'name'];
/**
 * Worked out by the map for each station. A name of 24 characters stays whole; one of 25 keeps its
 * first 24 and gets three dots.
 */
const shortName: Expression = [
  'case',
  ['>', ['length', name], LONGEST_NAME],
  ['concat', ['slice', name, 0, LONGEST_NAME], '...'],
  name,
];
/**
 * Depends on no prop, so it is compiled once. The names start at zoom 13, even while zoom
 * filtering is off.
 */
const label = compileLabelStyle({ zoom: ICON_ZOOM.flowSite });

/** Gauges in rivers, each with its name. */
export const FlowStations = ({ id, url, sourceLayerID, hiddenCountries, ...props }: Props) => {
  const { poiVisibilities, selectedPointFeature, selectedWater, onFlowSitePress } = props;
  const { mode = 'dark', isZoomFilteringOn, isInView = true } = props;
  const map = useMapStore();

  // Compiled on each render, since overlap depends on the props. Icons give way to each other only
  // while zoom filtering is on and neither a water nor a point is selected. With filtering off,
  // the layer below also starts at 0 and replaces the fade with an opacity of 1; otherwise the
  // icons would stay transparent up to 8.75.
  const icon = compileIconStyle({
    zoom: ICON_ZOOM.flowSite,
    priority: ICON_PRIORITY.flowSite,
    allowOverlap: !isZoomFilteringOn || !!selectedWater || !!selectedPointFeature,
  });
  // With nothing selected, a placeholder takes the id's place, so the filter keeps its form and
  // leaves no station out.
  const selectedId = selectedPointFeature?.properties?.siteId ?? '__NO_SELECTED_FLOWSITE__';
  // Takes the selected station out of both layers, its icon as well as its name.
  const filter = composeFilter(['!=', ['get', 'siteId'], selectedId], hiddenCountries);
  // `isInView` counts as true when it isn't given, but the switch must be on as well.
  const visibility = visibleIf(isInView && !!poiVisibilities[FlowSiteVisibilityId]);

  const handlePress = ({ features: [station] }: OnPressEvent) => {
    // A tap without a point feature ends here, neither reported nor logged.
    if (!isPointFeature(station)) return;
    onFlowSitePress?.(station);
    logMapQuery(map, { type: 'flowsite', id: station.id, name: station.properties?.name });
  };

  return (
    <VectorSource
      id={id}
      url={url}
      hitbox={{ width: 20, height: 20 }}
      onPress={onFlowSitePress && handlePress}
    >
      <SymbolLayer
        id={id}
        sourceLayerID={sourceLayerID}
        filter={filter}
        minZoomLevel={isZoomFilteringOn ? icon.minZoomLevel : 0}
        maxZoomLevel={22}
        style={{
          ...icon.style,
          ...(!isZoomFilteringOn && { iconOpacity: 1 }),
          iconImage: mode === 'dark' ? 'qmDarkFlowStation' : 'qmLightFlowStation',
          iconSize: 0.25,
          visibility,
        }}
      />
      <SymbolLayer
        id={`${id}_label`}
        sourceLayerID={sourceLayerID}
        filter={filter}
        minZoomLevel={label?.minZoomLevel ?? 13}
        maxZoomLevel={22}
        style={{
          ...label?.style,
          ...pointLabelStyle,
          textField: shortName,
          textColor: '#E9EFF6',
          textHaloColor: '#292C3D',
          textOffset: [0, 3],
          visibility,
        }}
      />
    </VectorSource>
  );
};
