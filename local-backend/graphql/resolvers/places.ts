import type { Resolvers } from '../../generated/resolvers';
import { byDistance, position } from '../data/distance';
import { gauges, hasReadings } from '../data/gauges';
import { withUpload } from '../data/images';
import { type Place, placeById, places as collection } from '../data/places';
import { waterById } from '../data/waters';

const GAUGE = 13;

const placesOf = (uuid?: string) =>
  collection.all().filter(({ properties }) => properties.riverUuid === uuid);

export const places: Resolvers = {
  Query: {
    point: (_, { id, uuid }) => collection.find(uuid) ?? placeById(id),
    points: () => collection.all(),
    closestPointOfInterest(_, { latitude, longitude, pointOfInterestTypeId }) {
      const ofType = collection
        .all()
        .filter(({ pointOfInterestType }) => pointOfInterestType.id === pointOfInterestTypeId);
      return byDistance(ofType, ({ point }) => point, position(longitude, latitude))[0]?.item;
    },
    poisByBodyOfWater: (_, { bodyOfWaterUuid }) => [
      ...placesOf(bodyOfWaterUuid).map(({ uuid, name, point, properties }, i) => ({
        uuid,
        name,
        rapidClass: properties.rapidClass,
        // Some positions come as texts.
        coordinates: i % 5 ? point.coordinates : point.coordinates.map(String),
        pointOfInterestTypeId: properties.pointOfInterestTypeId,
      })),
      ...gauges
        .filter((gauge) => gauge.riverUuid === bodyOfWaterUuid && hasReadings(gauge))
        .map(({ uuid, name, point }) => ({
          uuid,
          name,
          coordinates: point.coordinates,
          pointOfInterestTypeId: GAUGE,
        })),
    ],
    pointsOfRiver: (_, { riverId }) => placesOf(waterById(riverId)?.uuid),
    pointsOfType: (_, { riverId, typeId }) =>
      placesOf(waterById(riverId)?.uuid).filter(
        ({ pointOfInterestType }) => !typeId || pointOfInterestType.id === typeId,
      ),
    pointTypes: () => [
      ...new Map(
        collection.all().map(({ pointOfInterestType }) => [pointOfInterestType.id, pointOfInterestType]),
      ).values(),
    ],
    nearbyExternalPois: () => [],
  },
  Mutation: {
    addImageToPoi(_, { poiUuid, ...upload }, { me }) {
      const place = collection.find(poiUuid);
      if (!place) throw new Error('point of interest not found');
      return collection.put({ ...place, images: withUpload(place.images, upload, me()) } satisfies Place);
    },
  },
};
