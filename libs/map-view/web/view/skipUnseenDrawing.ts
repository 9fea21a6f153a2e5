import type { Map } from 'maplibre-gl';

type Painter = Map['painter'];
type DrawMasks = Painter['_renderTileClippingMasks'];

/** Of all layers only an opaque fill draws anything in the first of a frame's two passes. */
const drawsInPass = ({ renderPass }: Painter, layer: Parameters<DrawMasks>[0]) =>
  renderPass !== 'opaque' || (layer.type === 'fill' && !isSeeThrough(layer.getPaintProperty('fill-opacity')));
const isSeeThrough = (opacity: unknown) => typeof opacity === 'number' && opacity < 1;

/**
 * MapLibre covers the screen with clipping masks whenever the next layer has another source, even if that layer is
 * hidden or empty, as most of ours are; and it draws a sky that a camera looking down can't see. Together that was
 * two thirds of a frame. This reaches into its painter, so look at the map after each upgrade.
 */
export const skipUnseenDrawing = (map: Map) => {
  const { painter } = map;
  const drawMasks = painter._renderTileClippingMasks.bind(painter);
  painter._renderTileClippingMasks = (layer, tileIDs, isForTerrain) => {
    if (!tileIDs?.length || layer.isHidden(map.getZoom()) || !drawsInPass(painter, layer)) return;
    const tiles = map.style.tileManagers[layer.source];
    if (tileIDs.some((id) => tiles?.getTile(id)?.getBucket(layer))) drawMasks(layer, tileIDs, isForTerrain);
  };

  const { sky } = painter.drawFunctions;
  painter.drawFunctions = {
    ...painter.drawFunctions,
    sky: (...given) => void (map.getPitch() > 0 && sky(...given)),
  };
};
