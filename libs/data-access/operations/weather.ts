import { anonymous } from '../anonymous';
import { graphql } from '../generated';

/** Both lists in one request; the first hour serves as the current weather. */
export const WEATHER_FORECASTS = graphql(`
  query WeatherForecasts($coordinates: Coordinates) {
    twentyFourHourWeatherForecast(coordinates: $coordinates) {
      time
      values {
        cloudBase
        cloudCeiling
        cloudCover
        humidity
        precipitationIntensity
        precipitationProbability
        precipitationType
        pressureSurfaceLevel
        temperature
        temperatureApparent
        uvIndex
        weatherCode
        windDirection
        windGust
        windSpeed
        visibility
      }
    }
    tenDayWeatherForecast(coordinates: $coordinates) {
      time
      values {
        cloudBase
        cloudCeiling
        cloudCover
        humidity
        precipitationIntensity
        precipitationProbability
        precipitationType
        pressureSurfaceLevel
        temperature
        temperatureMax
        temperatureMin
        temperatureApparent
        uvIndex
        weatherCode
        windDirection
        windGust
        windSpeed
        visibility
      }
    }
  }
`);

export const MOON_PHASE_FORECAST = graphql(`
  query MoonPhaseForecast($latitude: Float!, $longitude: Float!) {
    moonPhaseForecast(latitude: $latitude, longitude: $longitude) {
      days {
        date
        phase
        moonrise
        moonset
      }
    }
  }
`);

export const FETCH_WEATHER_LAT_LONG = graphql(`
  query Weather($latitude: Float!, $longitude: Float!) {
    weather(latitude: $latitude, longitude: $longitude) {
      currentTemp
      date
      high
      icon
      low
      phrase
      precipitationProbability
      riverId
      riverName
      wind {
        direction
        speed
        unit
      }
    }
  }
`);

export const FETCH_WEATHER = anonymous(
  graphql(`
    query FetchWeather($bodyOfWaterId: ID!) {
      getWeather(bodyOfWaterId: $bodyOfWaterId) {
        date
        currentTemp
        high
        low
        phrase
        icon
        precipitationProbability
        wind {
          direction
          speed
          unit
        }
      }
    }
  `),
);
