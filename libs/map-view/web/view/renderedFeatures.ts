import type { Feature } from 'geojson';
import type { FilterSpecification, Map, MapGeoJSONFeature, Point } from 'maplibre-gl';

const toFeature = ({ id, geometry, properties }: MapGeoJSONFeature): Feature => ({
  type: 'Feature',
  ...(id !== undefined && { id }),
  geometry,
  properties,
});

/** A point near the edge of a tile comes once for each tile around it. Of lines and areas each brings a piece. */
const withoutDoubles = (features: MapGeoJSONFeature[]) => {
  const seen = new Set<string>();
  return features.filter(({ layer, id, geometry, properties }) => {
    if (!geometry.type.endsWith('Point')) return true;
    const key = `${layer.id} ${id ?? JSON.stringify(properties)}`;
    return !seen.has(key) && seen.add(key);
  });
};

type Query = { layerIDs?: string[] | null; filter?: unknown };

/** What is drawn at a place, or in the whole view, topmost first. Layers that the map lacks are left out. */
export const renderedFeatures = (
  map: Map,
  place: Point | [Point, Point] | undefined,
  { layerIDs, filter }: Query,
): Feature[] => {
  const options = {
    ...(layerIDs?.length && { layers: layerIDs.filter((id) => map.getLayer(id)) }),
    ...(Array.isArray(filter) && filter.length > 0 && { filter: filter as FilterSpecification }),
  };
  const found = place ? map.queryRenderedFeatures(place, options) : map.queryRenderedFeatures(options);
  return withoutDoubles(found).map(toFeature);
};
