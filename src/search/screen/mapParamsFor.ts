import type { Coordinates } from '@libs/common/geo/coordinates';
import type { Feature, Point } from 'geojson';

import type { KnownWater, MapRouteParams } from '@/map/state/mapRouteParams';
import type { WaterSearchItem } from '@/search/model/records';

export const TOWN_ZOOM = 9;
const SPOT_ZOOM = 13;

/** A place or a gauge as the map's tiles have it. */
const toFeature = (item: WaterSearchItem, coordinates: Coordinates): Feature<Point> => {
  const { id, name, description, subTypeId, subTypeName } = item;
  return {
    type: 'Feature',
    id,
    geometry: { type: 'Point', coordinates },
    properties: {
      description,
      name,
      id,
      pointOfInterestTypeId: subTypeId,
      pointOfInterestTypeName: subTypeName,
    },
  };
};

/** The drawer loads all that the index doesn't know of a water. */
const toWater = (item: WaterSearchItem, coordinates: Coordinates) =>
  ({
    ...item,
    type: 'Point',
    centerOfWater: { __typename: 'CenterOfWater', coordinates },
    waterType: item.type === 'LAKE' ? 'STILL_WATER' : 'RIVER',
    states: Array.isArray(item.states) ? item.states : [item.state || item.states || []].flat(),
  }) as KnownWater;

/** What the map needs to show a chosen result. */
export const mapParamsFor = (item: WaterSearchItem, center: Coordinates, query: string): MapRouteParams => {
  const { id, name, description, subTypeId, subTypeName } = item;
  switch (item.type) {
    case 'coordinates':
      return {
        flyToCoords: center,
        flyToCoordsZoom: SPOT_ZOOM,
        coordinateSuggestion: {
          coordinates: center,
          rawInput: item.rawCoordinateInput ?? query,
          formatted: name ?? '',
        },
      };
    case 'mapboxLocation':
      return { flyToCoords: center, flyToCoordsZoom: TOWN_ZOOM };
    case 'RIVER':
    case 'LAKE':
      return { selectedWater: toWater(item, center) };
    case 'FLOW':
      return { selectedFlowsite: toFeature(item, center) };
    case 'POI': {
      const feature = toFeature(item, center);
      const geometry = JSON.stringify(feature.geometry);
      const pointOfInterestType = { id: subTypeId, name: subTypeName };
      return { selectedPOI: { point: { description, geometry, id, name, pointOfInterestType }, feature } };
    }
    default:
      return {};
  }
};
