import { toCamelCase } from '@libs/common/format/texts';
import { ampli } from '@libs/data-access/ampli';
import { useEffect } from 'react';

import { getMapStyleAmpliFilter } from '@/map/layers/analyticsNames';
import { events } from '@/map/state/catalogues/events';
import { ugcVisibilityGroups } from '@/map/state/catalogues/userContentVisibilities';
import type { MapLayersContextValue } from '@/map/state/createMapLayersStore';
import type { MapContextValue } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { useMapLayersStore } from '@/map/state/MapLayersContext';

/** What analytics call the layers that are on. */
const shownLayers = (
  layers: MapLayersContextValue,
  { currentWeatherVisibility }: Pick<MapContextValue, 'currentWeatherVisibility'>,
) => {
  const { visibilities, ugcVisibilities, poiVisibilities, eventPoisState, currentCellCoverageVisibility } =
    layers;
  const content = ugcVisibilityGroups.flatMap((group) => group.visibilities);
  const points = layers.poiVisibilitiesV2.flatMap((group) => group.visibilities);
  return [
    ...Object.entries(visibilities).flatMap(([name, isOn]) => (isOn ? [`${name}_mapLayers`] : [])),
    ...content
      .filter(({ poiId }) => ugcVisibilities[poiId])
      .map(({ label }) => `${toCamelCase(label)}_myContent`),
    ...events
      .flatMap(({ eventPois }) => eventPois)
      .filter(({ name }) => eventPoisState[name])
      .map(({ label }) => `${toCamelCase(label)}_events`),
    ...(currentWeatherVisibility ? [`${currentWeatherVisibility.label}_weather`] : []),
    ...points
      .filter(({ poiId }) => poiVisibilities[poiId])
      .map(({ label }) => `${toCamelCase(label)}_mapPoints`),
    ...(currentCellCoverageVisibility
      ? [`${toCamelCase(currentCellCoverageVisibility.label)}_cellCoverage`]
      : []),
  ];
};

/** For the layers' drawer: tells analytics what the user has made of the map when they go on to something else. */
export const useLogLayersWhenLeft = () => {
  const map = useMapStore();
  const layers = useMapLayersStore();
  useEffect(
    () =>
      map.subscribe((now, before) => {
        if (before.activeDrawer?.type !== 'layers' || now.activeDrawer?.type === 'layers') return;
        const { mapStyleObject } = layers.getState();
        ampli.mapLayersDefined({
          map_is_3d: now.is3D,
          map_zoom_level: now.zoomLevel,
          map_style: getMapStyleAmpliFilter(mapStyleObject),
          layers: shownLayers(layers.getState(), now),
        });
      }),
    [map, layers],
  );
};
