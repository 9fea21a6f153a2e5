import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import type { Feature, Point } from 'geojson';
import { Fragment, type ReactNode } from 'react';

import { useHiddenIntlCountries } from '@/map/layers/composeFilter';
import { compareLayerOrder } from '@/map/layers/iconModel/mapIconModel';
import { DIVOLayer } from '@/map/layers/points/DIVOLayer';
import { FlowSitesLayer } from '@/map/layers/points/FlowSitesLayer';
import { InternationalFlowSitesLayer } from '@/map/layers/points/InternationalFlowSitesLayer';
import { InternationalPoiLayer } from '@/map/layers/points/InternationalPoiLayer';
import { QMPoiLayer } from '@/map/layers/points/QMPoiLayer';
import type { OnPointPress } from '@/map/layers/points/usePoiPress';
import { tilesets } from '@/map/layers/tilesets';
import { useTapMode } from '@/map/layers/useTapMode';
import { DIVOVisibilityId } from '@/map/state/catalogues/pointVisibilities';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

import { useHighlightedWater } from './useHighlightedWater';

export interface PointLayersProps {
  linkedWater?: BodyOfWater | null;
  /** Off while the user picks a flow station: then all of them show, from however far. */
  isZoomFilteringOn: boolean;
  onPointPress: OnPointPress;
  onFlowSitePress: (station: Feature<Point>) => void;
}

/** Everything that is drawn as an icon from tiles. The icon model tells which lies above which. */
export const PointLayers = (props: PointLayersProps) => {
  const { linkedWater, isZoomFilteringOn, onPointPress, onFlowSitePress } = props;
  const { poiVisibilities, ugcVisibilities, mode } = useMapLayersContext((layers) => ({
    poiVisibilities: layers.poiVisibilities,
    ugcVisibilities: layers.ugcVisibilities,
    mode: layers.mapStyleObject.mode,
  }));
  const selectedPointFeature = useMapContext((map) => map.selectedPointFeature);
  const selectedWater = useHighlightedWater(linkedWater);
  const { isPlacing } = useTapMode();
  const hiddenCountries = useHiddenIntlCountries();
  const map = useMapStore();

  const openStation = (station: Feature<Point>) => {
    const { measuring, resetDrawers } = map.getState();
    if (!measuring) resetDrawers(false);
    onFlowSitePress(station);
  };
  const points = { poiVisibilities, selectedPointFeature };
  const places = { ...points, onPointPress: isPlacing ? undefined : onPointPress };
  const stations = {
    ...points,
    mode,
    isZoomFilteringOn,
    selectedWater,
    onFlowSitePress: isPlacing ? undefined : openStation,
  };

  const byKey: Record<string, ReactNode> = {
    flowSites: <FlowSitesLayer {...stations} />,
    intlFlowSitesUS: <InternationalFlowSitesLayer {...stations} hiddenCountries={hiddenCountries} />,
    intlFlowSitesCA: (
      <InternationalFlowSitesLayer {...stations} sourceKey="CA" tilesetLayerUrl={tilesets.flowSites.CA} />
    ),
    divo: <DIVOLayer mode={mode} visible={!!poiVisibilities[DIVOVisibilityId]} />,
    qmPoi: <QMPoiLayer {...places} ugcVisibilities={ugcVisibilities} />,
    intlPoiUS: <InternationalPoiLayer {...places} hiddenCountries={hiddenCountries} />,
    intlPoiCA: <InternationalPoiLayer {...places} sourceKey="CA" tilesetLayerUrl={tilesets.pois.CA} />,
  };
  return Object.keys(byKey)
    .toSorted(compareLayerOrder)
    .map((key) => <Fragment key={key}>{byKey[key]}</Fragment>);
};
