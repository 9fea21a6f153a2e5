import { anonymous } from '../anonymous';
import { graphql } from '../generated';

export const LISTED_WATER_FRAGMENT = graphql(`
  fragment ListedWater on BodyOfWater {
    id
    name
    states
    geometry
    waterType
    centerOfWater {
      type
      coordinates
    }
    fishRangeMin
    fishRangeMax
    length
    distance
    flowDirectionCoords {
      type
      coordinates
    }
  }
`);

export const PAGINATED_BODIES_OF_WATER = graphql(`
  query PaginatedBodiesOfWater(
    $page: Int
    $userLocation: Coordinates
    $favorite: Boolean
    $states: [String]
    $species: [String!]
    $attributes: [String!]
    $country: String
  ) {
    bodiesOfWaterPaginated(
      page: $page
      userLocation: $userLocation
      favorite: $favorite
      states: $states
      species: $species
      attributes: $attributes
      country: $country
    ) {
      bodies {
        id
        uuid
        name
        states
        species
        attributes
        waterType
        centerOfWater {
          type
          coordinates
        }
        fishRangeMin
        fishRangeMax
        length
        distance
        flowDirectionCoords {
          type
          coordinates
        }
        imagesV2 {
          ...ImageFields
        }
      }
      hasNextPage
      page
      totalCount
    }
  }
`);

export const FETCH_WATERS_BY_SEARCH = graphql(`
  query BodiesOfWaterSearch($searchQuery: String!, $userLocation: Coordinates, $country: String) {
    bodiesOfWaterSearch(search: $searchQuery, userLocation: $userLocation, country: $country) {
      uuid
      description
      distance
      fishRangeMax
      fishRangeMin
      id
      length
      name
      states
      waterType
      centerOfWater {
        type
        coordinates
      }
    }
  }
`);

export const FETCH_CLOSEST_WATER = anonymous(
  graphql(`
    query FetchClosestWater($latitude: String!, $longitude: String!) {
      closestBodyOfWater(latitude: $latitude, longitude: $longitude) {
        id
        uuid
        name
      }
    }
  `),
);

export const FETCH_CLOSEST_BODY_OF_WATER_WITH_GEOMETRY = anonymous(
  graphql(`
    query FetchClosestBodyOfWaterWithGeometry(
      $latitude: String!
      $longitude: String!
      $waterType: WaterType
    ) {
      closestBodyOfWater(latitude: $latitude, longitude: $longitude, waterType: $waterType) {
        id
        uuid
        name
        geometry
      }
    }
  `),
);

export const FETCH_CLOSEST_BODY_OF_WATER_WITH_GEOMETRY_UNFILTERED = anonymous(
  graphql(`
    query FetchClosestBodyOfWaterWithGeometryUnfiltered($latitude: String!, $longitude: String!) {
      closestBodyOfWater(latitude: $latitude, longitude: $longitude) {
        id
        uuid
        name
        geometry
        waterType
      }
    }
  `),
);

export const FETCH_CLOSEST_BODIES_OF_WATER_NEARBY = anonymous(
  graphql(`
    query FetchClosestBodiesOfWaterNearby($latitude: String!, $longitude: String!, $limit: Int!) {
      closestBodiesOfWater(latitude: $latitude, longitude: $longitude, limit: $limit) {
        id
        uuid
        name
        geometry
        waterType
      }
    }
  `),
);

export const ALL_BODIES_OF_WATER = anonymous(
  graphql(`
    query AllBodiesOfWater($userLocation: Coordinates) {
      bodiesOfWater(userLocation: $userLocation) {
        ...ListedWater
      }
    }
  `),
);

export const ALL_BODIES_OF_WATER_LIGHT = anonymous(
  graphql(`
    query AllBodiesOfWaterLight($userLocation: Coordinates) {
      bodiesOfWater(userLocation: $userLocation) {
        id
        name
        states
        waterType
        centerOfWater {
          type
          coordinates
        }
        fishRangeMin
        fishRangeMax
        length
        distance
        flowDirectionCoords {
          type
          coordinates
        }
      }
    }
  `),
);

export const BODIES_OF_WATER_IN_BOUNDS = anonymous(
  graphql(`
    query BodiesOfWaterInBounds($nwLat: String!, $nwLong: String!, $seLat: String!, $seLong: String!) {
      bodiesOfWaterInBounds(nwLat: $nwLat, nwLong: $nwLong, seLat: $seLat, seLong: $seLong) {
        ...ListedWater
      }
    }
  `),
);

export const FETCH_PRIVATE_PROPERTIES = anonymous(
  graphql(`
    query FetchPrivateProperties(
      $nwLat: String!
      $nwLong: String!
      $seLat: String!
      $seLong: String!
      $zoomLevel: Float
    ) {
      propertiesInBounds(
        nwLat: $nwLat
        nwLong: $nwLong
        seLat: $seLat
        seLong: $seLong
        privateOnly: true
        zoomLevel: $zoomLevel
      ) {
        id
        geometry
      }
    }
  `),
);

export const FETCH_OFFLINE_PRIVATE_PROPERTIES = anonymous(
  graphql(`
    query FetchOfflinePrivateProperties($geometry: String!) {
      offlinePropertiesInBounds(geometry: $geometry)
    }
  `),
);

export const AVAILABLE_STATES = anonymous(
  graphql(`
    query AvailableStates {
      availableStates
    }
  `),
);
