import { HazardLayer } from '@/hazards';
import { TerrainLayer } from '@/map/layers/baseMap/TerrainLayer';
import { CarrierCoverage } from '@/map/layers/coverage/CellCoverageLayer';
import { DirectionsPreviewLayer } from '@/map/layers/lines/DirectionsPreviewLayer';
import { RouteCreationLinesLayer } from '@/map/layers/routes/drawnRouteLayers';
import { HydrologyRiversLayerV2Existing } from '@/reels';
import { useVudeReels } from '@/reels/model/VudeReelsContext';

import { PointLayers } from './PointLayers';

/** The few layers that remain while the map is the face of a reel. Its preview brings back what helps to find the way. */
export const ReelLayers = () => {
  const { isPreviewMode } = useVudeReels();
  return (
    <>
      <CarrierCoverage />
      <TerrainLayer />
      <DirectionsPreviewLayer />
      <RouteCreationLinesLayer />
      {isPreviewMode && <PointLayers landmarksOnly />}
      <HydrologyRiversLayerV2Existing />
      <HazardLayer />
    </>
  );
};
