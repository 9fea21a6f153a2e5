import { memo } from 'react';

import { HazardLayer, ReportedHazardMarker } from '@/hazards';
import { BasePointLabels } from '@/map/layers/baseMap/BasePointLabels';
import { BaseWaterLabelsOverride } from '@/map/layers/baseMap/BaseWaterLabelsOverride';
import { TerrainLayer } from '@/map/layers/baseMap/TerrainLayer';
import { CarrierCoverage } from '@/map/layers/coverage/CellCoverageLayer';
import { BathymetryLayer } from '@/map/layers/depths/BathymetryLayer';
import { ParcelsLayer } from '@/map/layers/land/ParcelsLayer';
import { DirectionsPreviewLayer } from '@/map/layers/lines/DirectionsPreviewLayer';
import { GeofenceLayer } from '@/map/layers/lines/GeofenceLayer';
import {
  AllOccurrenceSpeciesLayer,
  CalTroutLayer,
  CarpSlamBeatsLayer,
  CarpSlamPoisLayer,
  CicadaHatchLayer,
  ConservationEasementsLayer,
  LandTrustLayer,
  RiverSegmentsLayer,
  TUChaptersLayer,
  TUCostaLayer,
  TUEventsLayer,
  TUPriorityWatersLayer,
} from '@/map/layers/partners/emptyPartnerLayers';
import { EndangeredRiverPoints } from '@/map/layers/points/EndangeredRiverPoints';
import {
  RouteCreationLinesLayer,
  SelectedLineLayer,
  TrackedRouteLayer,
} from '@/map/layers/routes/drawnRouteLayers';
import {
  TDPaddleTrailPointsLayer,
  TDPaddleTrailPortageRoutesLayer,
  TDPaddleTrailPortagesLayer,
  TDPaddleTrailsLayer,
} from '@/map/layers/routes/paddleTrailLayers';
import { UserRoutesLayer } from '@/map/layers/routes/UserRoutesLayer';
import { WaterbodyRoutePoints } from '@/map/layers/routes/WaterbodyRoutePoints';
import { WaterbodyRoutes } from '@/map/layers/routes/WaterbodyRoutes';
import { LocationPin } from '@/map/layers/selection/LocationPin';
import { SuggestionPin } from '@/map/layers/selection/SuggestionPin';
import { TrailAccessLayer, TrailLayer, TrailViewingLayer } from '@/map/layers/trails/emptyTrailLayers';
import { WaypointIcons } from '@/map/layers/waypoints/WaypointIcons';
import { WildFireLayer } from '@/map/layers/wildfires/WildFireLayer';
import { OfflineMapBoundaryLayer } from '@/map/offline/OfflineMapBoundaryLayer';
import { TdAssetLoader } from '@/map/state/AssetLoader';
import { useMapContext } from '@/map/state/MapContext';
import { WeatherLayer } from '@/map/weather/WeatherLayer';

import { DetailedLakes, LakeLayers } from './LakeLayers';
import { PointLayers } from './PointLayers';
import { ReelLayers } from './ReelLayers';
import { RiverLayers } from './RiverLayers';
import { SelectedPoint, SelectedTrail } from './SelectedFeatures';

/**
 * All that the main map draws over its base map, from the bottom up: later ones lie above earlier ones. The stack
 * itself reads no state. Each line takes what it shows from the map's stores and its taps from `useMapScreen`, so
 * that a moving camera, an opening drawer or a switched layer redraws that line at most.
 */
const AllLayers = () => (
  <>
    <WeatherLayer />
    <TUPriorityWatersLayer />
    <CarrierCoverage />
    <TerrainLayer />
    {/* Land lies beneath the waters: on base maps without labels to go by, it would take their taps. */}
    <ParcelsLayer />
    <AllOccurrenceSpeciesLayer />
    <RiverLayers />
    <RiverSegmentsLayer />
    <UserRoutesLayer />
    <BathymetryLayer />
    <LakeLayers />
    <WaterbodyRoutes />
    <OfflineMapBoundaryLayer />
    <GeofenceLayer />
    <SelectedLineLayer />
    <DirectionsPreviewLayer />
    <RouteCreationLinesLayer />
    <TrackedRouteLayer />
    <PointLayers />
    <CicadaHatchLayer />
    <ConservationEasementsLayer />
    <DetailedLakes />
    <SelectedPoint />
    <TrailAccessLayer />
    <TrailLayer />
    <TrailViewingLayer />
    <SelectedTrail />
    <TUEventsLayer />
    <TUChaptersLayer />
    <CarpSlamBeatsLayer />
    <CarpSlamPoisLayer />
    <WaterbodyRoutePoints />
    <TDPaddleTrailsLayer />
    <TDPaddleTrailPortageRoutesLayer />
    <TDPaddleTrailPortagesLayer />
    <TDPaddleTrailPointsLayer />
    <WaypointIcons />
    <HazardLayer />
    <ReportedHazardMarker />
    <SuggestionPin />
    <LocationPin />
    <LandTrustLayer />
    <CalTroutLayer />
    <TUCostaLayer />
    <EndangeredRiverPoints />
    <WildFireLayer />
  </>
);

/** No layer has to know of the reel: while the map is its face, another stack stands in for all of them. */
export const MapLayerStack = memo(() => {
  const isReelFace = useMapContext((map) => map.disableTapActions);
  return (
    <>
      <TdAssetLoader />
      {/* The base map's own layers stay where they are. Phones take from it what unmounts. */}
      <BaseWaterLabelsOverride />
      <BasePointLabels />
      {isReelFace ? <ReelLayers /> : <AllLayers />}
    </>
  );
});
