// The catches of the fishing journal. Features know these documents by their generated names alone, so the
// index has them from there and leaves this module out.
import { graphql } from '../generated';

export const PhotoFragmentDoc = graphql(`
  fragment photo on Photo {
    airPressure
    airPressureTrend
    airPressureTrendStatus
    anglingMethod
    bodyOfWaterId
    cloudCover
    createdOn
    createdBy
    date
    dateObject
    estimatedLengthBody
    estimatedLengthEye
    estimatedSpecies
    estimatedWeight
    fileName
    flow
    flowAmount
    flowUnit
    flyPattern
    gageHeight
    gearType
    humidity
    isFavorite
    isGillmark
    keptOrReleased
    lineUsed
    location
    measuredLength
    moonPhase
    notes
    otherGearNotes
    river
    size
    species
    temperature
    temperatureUnit
    uri
    uuid
    visibility
    waterClarity
    waterClarityFileName
    waterClarityUri
    waterColumn
    waterTemperature
    waterTemperatureUnit
    weather
    weatherIcon
    weight
    windDirection
    windSpeed
    flowSite {
      id
      name
    }
  }
`);

export const AllPhotosDocument = graphql(`
  query AllPhotos {
    photos {
      ...photo
    }
  }
`);

export const PhotoByUuidDocument = graphql(`
  query PhotoByUuid($uuid: ID!) {
    photoByUuid(uuid: $uuid) {
      ...photo
    }
  }
`);

export const GenerateUserImageSignedUploadUrlDocument = graphql(`
  mutation GenerateUserImageSignedUploadUrl($imageType: String!) {
    generateUserImageSignedUploadUrl(imageType: $imageType) {
      signedUrl
      publicUrl
      key
    }
  }
`);

export const CreatePhotoDocument = graphql(`
  mutation CreatePhoto(
    $airPressure: Float
    $airPressureTrend: [Float]
    $airPressureTrendStatus: String
    $anglingMethod: String
    $bodyOfWaterId: String
    $cloudCover: Float
    $date: String
    $dateObject: Date
    $estimatedLengthBody: Float
    $estimatedLengthEye: Float
    $estimatedSpecies: String
    $estimatedWeight: Float
    $fileName: String
    $flow: String
    $flowAmount: Float
    $flowSiteId: ID
    $flowUnit: String
    $flyPattern: String
    $gageHeight: Float
    $gearType: String
    $humidity: Float
    $isFavorite: Boolean
    $isGillmark: Boolean
    $keptOrReleased: KeptOrReleased
    $latitude: String
    $lineUsed: String
    $longitude: String
    $measuredLength: Float
    $moonPhase: String
    $notes: String
    $otherGearNotes: String
    $river: String
    $size: Float
    $species: String
    $state: String
    $temperature: Float
    $temperatureUnit: String
    $uri: String
    $uuid: ID
    $visibility: Float
    $waterClarity: String
    $waterClarityFileName: String
    $waterClarityUri: String
    $waterColumn: Int
    $waterTemperature: Float
    $waterTemperatureUnit: String
    $weather: String
    $weatherIcon: String
    $weight: Float
    $windDirection: String
    $windSpeed: Float
  ) {
    createPhoto(
      airPressure: $airPressure
      airPressureTrend: $airPressureTrend
      airPressureTrendStatus: $airPressureTrendStatus
      anglingMethod: $anglingMethod
      bodyOfWaterId: $bodyOfWaterId
      cloudCover: $cloudCover
      date: $date
      dateObject: $dateObject
      estimatedLengthBody: $estimatedLengthBody
      estimatedLengthEye: $estimatedLengthEye
      estimatedSpecies: $estimatedSpecies
      estimatedWeight: $estimatedWeight
      fileName: $fileName
      flow: $flow
      flowAmount: $flowAmount
      flowSiteId: $flowSiteId
      flowUnit: $flowUnit
      flyPattern: $flyPattern
      gageHeight: $gageHeight
      gearType: $gearType
      humidity: $humidity
      isFavorite: $isFavorite
      isGillmark: $isGillmark
      keptOrReleased: $keptOrReleased
      latitude: $latitude
      lineUsed: $lineUsed
      longitude: $longitude
      measuredLength: $measuredLength
      moonPhase: $moonPhase
      notes: $notes
      otherGearNotes: $otherGearNotes
      river: $river
      size: $size
      species: $species
      state: $state
      temperature: $temperature
      temperatureUnit: $temperatureUnit
      uri: $uri
      uuid: $uuid
      visibility: $visibility
      waterClarity: $waterClarity
      waterClarityFileName: $waterClarityFileName
      waterClarityUri: $waterClarityUri
      waterColumn: $waterColumn
      waterTemperature: $waterTemperature
      waterTemperatureUnit: $waterTemperatureUnit
      weather: $weather
      weatherIcon: $weatherIcon
      weight: $weight
      windDirection: $windDirection
      windSpeed: $windSpeed
    ) {
      ...photo
    }
  }
`);

export const UpdatePhotoUriDocument = graphql(`
  mutation UpdatePhotoUri($uuid: ID, $uri: String) {
    updatePhoto(uuid: $uuid, uri: $uri) {
      uuid
      uri
    }
  }
`);

export const UpdatePhotoWaterClarityUriDocument = graphql(`
  mutation UpdatePhotoWaterClarityUri($uuid: ID, $waterClarityUri: String) {
    updatePhoto(uuid: $uuid, waterClarityUri: $waterClarityUri) {
      uuid
      waterClarityUri
    }
  }
`);

export const UpdatePhotoDocument = graphql(`
  mutation UpdatePhoto(
    $airPressure: Float
    $airPressureTrend: [Float]
    $airPressureTrendStatus: String
    $anglingMethod: String
    $bodyOfWaterId: ID
    $cloudCover: Float
    $date: String
    $dateObject: Date
    $estimatedLengthBody: Float
    $estimatedLengthEye: Float
    $estimatedSpecies: String
    $estimatedWeight: Float
    $fileName: String
    $flow: String
    $flowAmount: Float
    $flowSiteId: ID
    $flowUnit: String
    $flyPattern: String
    $gageHeight: Float
    $gearType: String
    $humidity: Float
    $isFavorite: Boolean
    $isGillmark: Boolean
    $keptOrReleased: KeptOrReleased
    $latitude: String
    $lineUsed: String
    $longitude: String
    $measuredLength: Float
    $moonPhase: String
    $notes: String
    $otherGearNotes: String
    $river: String
    $size: Float
    $species: String
    $state: String
    $temperature: Float
    $temperatureUnit: String
    $uuid: ID
    $visibility: Float
    $waterClarity: String
    $waterClarityFileName: String
    $waterColumn: Int
    $waterTemperature: Float
    $waterTemperatureUnit: String
    $weather: String
    $weatherIcon: String
    $weight: Float
    $windDirection: String
    $windSpeed: Float
  ) {
    updatePhoto(
      airPressure: $airPressure
      airPressureTrend: $airPressureTrend
      airPressureTrendStatus: $airPressureTrendStatus
      anglingMethod: $anglingMethod
      bodyOfWaterId: $bodyOfWaterId
      cloudCover: $cloudCover
      date: $date
      dateObject: $dateObject
      estimatedLengthBody: $estimatedLengthBody
      estimatedLengthEye: $estimatedLengthEye
      estimatedSpecies: $estimatedSpecies
      estimatedWeight: $estimatedWeight
      fileName: $fileName
      flow: $flow
      flowAmount: $flowAmount
      flowSiteId: $flowSiteId
      flowUnit: $flowUnit
      flyPattern: $flyPattern
      gageHeight: $gageHeight
      gearType: $gearType
      humidity: $humidity
      isFavorite: $isFavorite
      isGillmark: $isGillmark
      keptOrReleased: $keptOrReleased
      latitude: $latitude
      lineUsed: $lineUsed
      longitude: $longitude
      measuredLength: $measuredLength
      moonPhase: $moonPhase
      notes: $notes
      otherGearNotes: $otherGearNotes
      river: $river
      size: $size
      species: $species
      state: $state
      temperature: $temperature
      temperatureUnit: $temperatureUnit
      uuid: $uuid
      visibility: $visibility
      waterClarity: $waterClarity
      waterClarityFileName: $waterClarityFileName
      waterColumn: $waterColumn
      waterTemperature: $waterTemperature
      waterTemperatureUnit: $waterTemperatureUnit
      weather: $weather
      weatherIcon: $weatherIcon
      weight: $weight
      windDirection: $windDirection
      windSpeed: $windSpeed
    ) {
      ...photo
    }
  }
`);

export const UpdatePhotoFavoriteValueDocument = graphql(`
  mutation UpdatePhotoFavoriteValue($isFavorite: Boolean, $uuid: ID!) {
    updatePhotoFavoriteValue(isFavorite: $isFavorite, uuid: $uuid) {
      uuid
      isFavorite
    }
  }
`);

export const DeletePhotosByUuidDocument = graphql(`
  mutation DeletePhotosByUuid($uuids: [ID!]!) {
    deletePhotosByUuid(uuids: $uuids)
  }
`);
