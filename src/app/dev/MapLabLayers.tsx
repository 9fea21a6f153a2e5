import {
  CircleLayer,
  FillLayer,
  Images,
  LineLayer,
  MarkerView,
  RasterDemSource,
  RasterLayer,
  RasterSource,
  ShapeSource,
  SymbolLayer,
  Terrain,
  UserLocation,
  VectorSource,
} from '@libs/map-view';
import { settings } from '@libs/settings';
import { tilesets } from '@libs/settings/tilesets';
import { pictureFiles } from '@libs/ui/assets/pictureFiles';
import type { FeatureCollection } from 'geojson';
import { useRef } from 'react';
import { Pressable, Text } from 'react-native';

import { useMapLab } from './useMapLab';

const pointsAt = (places: Record<string, [number, number]>): FeatureCollection => ({
  type: 'FeatureCollection',
  features: Object.entries(places).map(([name, coordinates]) => ({
    type: 'Feature',
    properties: { name },
    geometry: { type: 'Point', coordinates },
  })),
});
const points = pointsAt({ Bridge: [-111.72, 45.3], Ramp: [-111.78, 45.36] });
const crowd = pointsAt({ A: [-111.62, 45.24], B: [-111.621, 45.24], C: [-111.62, 45.241] });
const line: FeatureCollection = {
  type: 'FeatureCollection',
  features: [
    {
      type: 'Feature',
      properties: { name: 'Lab River' },
      geometry: {
        type: 'LineString',
        coordinates: [
          [-111.84, 45.3],
          [-111.6, 45.3],
        ],
      },
    },
  ],
};
const images = { ramp: pictureFiles['pois_qm_light_boatRamp.png'] };

/** One of everything that the map can draw, in the order of declaration. */
export const MapLabLayers = () => {
  const { on, hour, report } = useMapLab();
  const clusters = useRef<ShapeSource>(null);
  return (
    <>
      <Images images={images} />
      {on.Terrain && (
        <RasterDemSource id="relief-3d" url="mapbox://mapbox.mapbox-terrain-dem-v1" tileSize={256}>
          <Terrain style={{ exaggeration: 1.5 }} />
        </RasterDemSource>
      )}
      {on.Raster && (
        <RasterSource
          id="raster"
          tileSize={256}
          tileUrlTemplates={[`${settings.mapApi}/v4/mapbox.satellite/{z}/{x}/{y}.png?hour=${hour}`]}
        >
          <RasterLayer id="raster" style={{ rasterOpacity: 0.5, rasterFadeDuration: 0 }} />
        </RasterSource>
      )}
      {on.Lakes && (
        <VectorSource id="lakes" url={tilesets.lakesUS}>
          <FillLayer
            id="lakes"
            sourceLayerID="lakes"
            belowLayerID="poi-label"
            style={{ fillColor: '#4aa3c7' }}
          />
        </VectorSource>
      )}
      {on.Rivers && (
        <VectorSource id="rivers" url={tilesets.riversUS}>
          <LineLayer
            id="rivers"
            sourceLayerID="rivers"
            style={{ lineColor: '#00afce', lineWidth: 2, lineCap: 'round' }}
          />
        </VectorSource>
      )}
      {on.Rivers && (
        <ShapeSource
          id="line"
          shape={line}
          hitbox={{ width: 20, height: 20 }}
          onPress={({ features }) => report('river', features[0]?.properties?.name)}
        >
          <LineLayer id="line" style={{ lineColor: '#7a1fa2', lineWidth: 3 }} />
        </ShapeSource>
      )}
      {on.Refused && (
        <ShapeSource id="refused" shape={line}>
          <LineLayer id="refused" style={{ lineWidth: ['+', ['zoom'], 1] }} />
        </ShapeSource>
      )}
      {on.Points && (
        <ShapeSource
          id="points"
          shape={points}
          hitbox={{ width: 20, height: 20 }}
          onPress={({ features }) => report('point', features[0]?.properties?.name)}
        >
          <CircleLayer id="points-transparent" style={{ circleRadius: 12, circleOpacity: 0 }} />
          <CircleLayer id="points-hidden" style={{ circleRadius: 12, visibility: 'none' }} />
          <SymbolLayer id="points" style={{ iconImage: 'ramp', iconSize: 0.25, iconAllowOverlap: true }} />
        </ShapeSource>
      )}
      {on.Clusters && (
        <ShapeSource
          ref={clusters}
          id="clusters"
          shape={crowd}
          cluster
          clusterRadius={40}
          clusterMaxZoomLevel={14}
          onPress={({ features: [cluster] }) => {
            if (cluster)
              void clusters.current?.getClusterExpansionZoom(cluster).then((zoom) => report('cluster', zoom));
          }}
        >
          <CircleLayer
            id="clusters"
            filter={['has', 'point_count']}
            style={{ circleRadius: 14, circleColor: '#c2410c' }}
          />
        </ShapeSource>
      )}
      {on.Labels && (
        <VectorSource
          id="composite"
          existing
          onPress={({ features }) => report('label', features[0]?.properties?.name)}
        >
          <SymbolLayer id="poi-label" existing style={{ textColor: '#7a1f1f' }} />
          <SymbolLayer id="settlement-label" existing style={{ textColor: '#7a1f1f' }} />
          <SymbolLayer id="in-no-style" existing style={{ textColor: '#7a1f1f' }} />
        </VectorSource>
      )}
      {on.Marker && (
        <MarkerView coordinate={[-111.66, 45.3]}>
          <Pressable accessibilityRole="button" onPress={() => report('marker')}>
            <Text className="rounded-lg bg-background-neutral-01 p-2 text-text-neutral-01">Pin</Text>
          </Pressable>
        </MarkerView>
      )}
      {on['My location'] && <UserLocation showsUserHeadingIndicator onPress={() => report('me')} />}
    </>
  );
};
