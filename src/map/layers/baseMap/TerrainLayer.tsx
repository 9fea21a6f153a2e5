import { RasterDemSource, SkyLayer, Terrain } from '@libs/map-view';

/** Mountains and a sky, seen once the camera looks ahead. */
export const TerrainLayer = () => (
  <>
    <RasterDemSource id="raster-dem" url="mapbox://mapbox.mapbox-terrain-dem-v1" maxZoomLevel={14}>
      <Terrain style={{ exaggeration: 1.5 }} />
    </RasterDemSource>
    <SkyLayer
      id="sky"
      style={{ skyType: 'atmosphere', skyAtmosphereSun: [0, 0], skyAtmosphereSunIntensity: 15 }}
    />
  </>
);
