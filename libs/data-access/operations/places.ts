import { anonymous } from '../anonymous';
import { graphql } from '../generated';

export const POINT_OF_INTEREST_FRAGMENT = graphql(`
  fragment pointOfInterest on PointOfInterest {
    id
    uuid
    name
    geometry
    description
    phone
    url
    address
    images {
      ...ImageFields
    }
    pointOfInterestType {
      id
      name
    }
    bodyOfWaterId
    bodyOfWater {
      id
      name
      uuid
    }
    parking
    parkingText
    restroom
    restroomText
    paved
    pavedText
    fee
    feeText
    permit
    permitText
    seasonalClosure
    seasonalClosureText
    fireAllowed
    fireAllowedText
    rental
    rentalText
    rating
    difficulty
    sharedUuid
    riverRight
    riverLeft
  }
`);

export const FETCH_POI_BY_UUID = graphql(`
  query FetchPOIByUUID($uuid: ID!) {
    point(uuid: $uuid) {
      ...pointOfInterest
    }
  }
`);

export const FETCH_POI = anonymous(
  graphql(`
    query FetchPoi($id: ID!) {
      point(id: $id) {
        ...pointOfInterest
      }
    }
  `),
);

export const FETCH_CLOSEST_POI_BY_TYPE = graphql(`
  query FetchClosestPointOfInterest($latitude: String!, $longitude: String!, $pointOfInterestTypeId: ID!) {
    closestPointOfInterest(
      latitude: $latitude
      longitude: $longitude
      pointOfInterestTypeId: $pointOfInterestTypeId
    ) {
      ...pointOfInterest
    }
  }
`);

export const GET_POIS_BY_BODY_OF_WATER = graphql(`
  query GetPoisByBodyOfWater($bodyOfWaterUuid: String!) {
    poisByBodyOfWater(bodyOfWaterUuid: $bodyOfWaterUuid) {
      uuid
      name
      rapidClass
      coordinates
      pointOfInterestTypeId
    }
  }
`);

export const ADD_POI_IMAGE = graphql(`
  mutation addImageToPoi($poiUuid: ID!, $uuid: ID!, $uri: String!, $caption: String) {
    addImageToPoi(poiUuid: $poiUuid, uuid: $uuid, uri: $uri, caption: $caption) {
      uuid
      images {
        uuid
        uri
        caption
      }
    }
  }
`);

export const WATER_POI = graphql(`
  query pointsOfRiver($riverId: ID!) {
    pointsOfRiver(riverId: $riverId) {
      ...pointOfInterest
    }
  }
`);

export const WATER_POI_BY_TYPE = graphql(`
  query pointsOfType($riverId: ID!, $typeId: ID) {
    pointsOfType(riverId: $riverId, typeId: $typeId) {
      id
      name
      description
      geometry
      phone
      url
      address
    }
  }
`);

export const FETCH_POI_TYPES = graphql(`
  query pointTypes {
    pointTypes {
      id
      name
      description
    }
  }
`);

export const ALL_POIS = anonymous(
  graphql(`
    query AllPois {
      points {
        ...pointOfInterest
      }
    }
  `),
);

export const FETCH_NEARBY_EXTERNAL_POIS = graphql(`
  query NearbyExternalPois($waterbodyId: ID!) {
    nearbyExternalPois(waterbodyId: $waterbodyId) {
      objectID
      data
      geom
    }
  }
`);
