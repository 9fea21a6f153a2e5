import { tilesets } from '@libs/settings/tilesets';
import { Fragment, type ReactNode } from 'react';

import { useHiddenIntlCountries } from '@/map/layers/composeFilter';
import { compareLayerOrder } from '@/map/layers/iconModel/mapIconModel';
import { FlowSitesLayer } from '@/map/layers/points/FlowSitesLayer';
import { InternationalFlowSitesLayer } from '@/map/layers/points/InternationalFlowSitesLayer';
import { InternationalPoiLayer } from '@/map/layers/points/InternationalPoiLayer';
import { NoaaTideStationsLayer } from '@/map/layers/points/NoaaTideStationsLayer';
import { QMPoiLayer } from '@/map/layers/points/QMPoiLayer';
import { DIVOLayer, ZuzAdezaLayer } from '@/map/layers/points/siteLayers';
import { DIVOVisibilityId, ZuzIzodOrezedadVisibilityId } from '@/map/state/catalogues/pointVisibilities';
import { useTapMode } from '@/map/state/layerKit/useTapMode';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { useMapScreen } from '@/map/state/MapScreenContext';

import { useHighlightedWater } from './useHighlightedWater';

/** Places and tide stations, by their keys. */
const landmarks = /poi|tide/i;

/** Everything that is drawn as an icon from tiles. The icon model tells which lies above which. */
export const PointLayers = ({ landmarksOnly = false }) => {
  const { onPointPress, onFlowSitePress } = useMapScreen().presses;
  const isZoomFilteringOn = useMapContext((map) => map.isZoomFilteringOn);
  const { poiVisibilities, ugcVisibilities, mode } = useMapLayersContext((layers) => ({
    poiVisibilities: layers.poiVisibilities,
    ugcVisibilities: layers.ugcVisibilities,
    mode: layers.mapStyleObject.mode,
  }));
  const selectedPointFeature = useMapContext((map) => map.selectedPointFeature);
  const inView = useMapContext((map) => map.regionsInView);
  const selectedWater = useHighlightedWater();
  const { isPlacing } = useTapMode();
  const hiddenCountries = useHiddenIntlCountries();

  const points = { poiVisibilities, selectedPointFeature };
  const places = { ...points, onPointPress: isPlacing ? undefined : onPointPress };
  const stations = {
    ...points,
    mode,
    isZoomFilteringOn,
    selectedWater,
    onFlowSitePress: isPlacing ? undefined : onFlowSitePress,
  };

  // A new one is one line here, without props.
  const byKey: Record<string, ReactNode> = {
    flowSites: <FlowSitesLayer {...stations} isInView={inView.US} />,
    intlFlowSitesUS: (
      <InternationalFlowSitesLayer {...stations} isInView={inView.INTL} hiddenCountries={hiddenCountries} />
    ),
    intlFlowSitesCA: (
      <InternationalFlowSitesLayer
        {...stations}
        isInView={inView.CA}
        sourceKey="CA"
        tilesetLayerUrl={tilesets.flowSitesCA}
      />
    ),
    noaaTideStations: <NoaaTideStationsLayer />,
    divo: <DIVOLayer mode={mode} visible={!!poiVisibilities[DIVOVisibilityId]} />,
    zuzAdeza: <ZuzAdezaLayer mode={mode} visible={!!poiVisibilities[ZuzIzodOrezedadVisibilityId]} />,
    qmPoi: <QMPoiLayer {...places} isInView={inView.US} ugcVisibilities={ugcVisibilities} />,
    intlPoiUS: <InternationalPoiLayer {...places} isInView={inView.INTL} hiddenCountries={hiddenCountries} />,
    intlPoiCA: (
      <InternationalPoiLayer
        {...places}
        isInView={inView.CA}
        sourceKey="CA"
        tilesetLayerUrl={tilesets.poisCA}
      />
    ),
  };
  return Object.keys(byKey)
    .filter((key) => !landmarksOnly || landmarks.test(key))
    .toSorted(compareLayerOrder)
    .map((key) => <Fragment key={key}>{byKey[key]}</Fragment>);
};
