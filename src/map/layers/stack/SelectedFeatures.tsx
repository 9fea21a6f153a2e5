import { PointSelectedLayer } from '@/map/layers/selection/PointSelectedLayer';
import { TrailSelectedLayer } from '@/map/layers/trails/TrailSelectedLayer';
import { useMapContext } from '@/map/state/MapContext';
import { useMapLayersContext } from '@/map/state/MapLayersContext';

export const SelectedPoint = () => (
  <PointSelectedLayer
    selectedPointFeature={useMapContext((map) => map.selectedPointFeature)}
    mode={useMapLayersContext(({ mapStyleObject }) => mapStyleObject.mode)}
  />
);

export const SelectedTrail = () => (
  <TrailSelectedLayer selectedTrailFeature={useMapContext((map) => map.selectedTrailFeature)} />
);
