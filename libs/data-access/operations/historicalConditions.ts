// What a day in the past was like. Features know these documents by their generated names alone, so the index has
// them from there and leaves this module out.
import { graphql } from '../generated';

export const HistoricalWeatherDocument = graphql(`
  query HistoricalWeather($latitude: Float!, $longitude: Float!, $date: Date!) {
    historicalWeather(latitude: $latitude, longitude: $longitude, date: $date) {
      riverName
      riverId
      date
      currentTemp
      high
      low
      phrase
      icon
      wind {
        direction
        speed
        unit
      }
      precipitationProbability
      humidity
      visibility
      cloudCover
      airPressure
      moonPhase
      state
    }
  }
`);

export const BodyOfWaterFlowSitesHistoricalDocument = graphql(`
  query BodyOfWaterFlowSitesHistorical(
    $bodyOfWaterId: ID!
    $date: String!
    $latitude: String!
    $longitude: String!
  ) {
    bodyOfWaterFlowSitesHistorical(
      bodyOfWaterId: $bodyOfWaterId
      date: $date
      latitude: $latitude
      longitude: $longitude
    ) {
      id
      geometry
      name
      siteId
      type
      flow {
        amount
        unit
        lastUpdated
      }
      temperature {
        amount
        unit
        lastUpdated
      }
      gageHeight {
        amount
        unit
        lastUpdated
      }
      riverId
    }
  }
`);
