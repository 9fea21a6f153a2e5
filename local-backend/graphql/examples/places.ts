import { places } from '../data/places';

const { id, uuid, properties } = places.all()[0]!;

export const examples = {
  FETCH_POI_BY_UUID: { uuid },
  FETCH_POI: { id },
  FETCH_CLOSEST_POI_BY_TYPE: { latitude: '45.2', longitude: '-111.7', pointOfInterestTypeId: '2' },
  GET_POIS_BY_BODY_OF_WATER: { bodyOfWaterUuid: properties.riverUuid },
  ADD_POI_IMAGE: { poiUuid: uuid, uuid: 'new', uri: 'https://pictures.example/1.jpg' },
  WATER_POI: { riverId: '1' },
  WATER_POI_BY_TYPE: { riverId: '1', typeId: '2' },
  FETCH_NEARBY_EXTERNAL_POIS: { waterbodyId: '1' },
};
