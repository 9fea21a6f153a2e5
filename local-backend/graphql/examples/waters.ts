import { waterImages } from '../data/waterImages';
import { waters } from '../data/waters';

const { id, uuid } = waters.all().find(({ imagesV2 }) => imagesV2.length > 1)!;
const ofWater = { bodyOfWaterId: id };
const box = { nwLat: '46', nwLong: '-113', seLat: '44', seLong: '-110' };
const place = { latitude: '45.2', longitude: '-111.7' };
const search = { searchQuery: 'river', userLocation: { latitude: 45.2, longitude: -111.7 } };

export const examples = {
  FETCH_WATER: { id },
  GET_BODY_OF_WATER_IMAGES: { uuid },
  ADD_BODY_OF_WATER_IMAGE: { bodyOfWaterUuid: uuid, ...waterImages(1)[0] },
  UPDATE_FAVORITE_WATER: ofWater,
  FETCH_WATER_POLYLINE: { id },
  FETCH_REGS_BY_STATE: { states: ['MT'] },
  FETCH_REGS_BY_GEO: { geometry: { type: 'Point', coordinates: [-111.7, 45.2] } },
  FETCH_IMAGE: ofWater,
  FETCH_IMAGES: ofWater,
  FETCH_THUMBNAIL: ofWater,
  FETCH_RESIZED_IMAGE: ofWater,
  FETCH_RESIZED_IMAGES: ofWater,

  FETCH_WATERS_BY_SEARCH: search,
  FETCH_CLOSEST_WATER: place,
  FETCH_CLOSEST_BODY_OF_WATER_WITH_GEOMETRY: { ...place, waterType: 'RIVER' },
  FETCH_CLOSEST_BODY_OF_WATER_WITH_GEOMETRY_UNFILTERED: place,
  FETCH_CLOSEST_BODIES_OF_WATER_NEARBY: { ...place, limit: 50 },
  BODIES_OF_WATER_IN_BOUNDS: box,
  FETCH_PRIVATE_PROPERTIES: box,
  FETCH_OFFLINE_PRIVATE_PROPERTIES: { geometry: '{}' },
};
