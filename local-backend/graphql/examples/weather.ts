const place = { latitude: 45.2, longitude: -111.7 };

export const examples = {
  WEATHER_FORECASTS: { coordinates: place },
  MOON_PHASE_FORECAST: place,
  FETCH_WEATHER_LAT_LONG: place,
  FETCH_WEATHER: { bodyOfWaterId: '1' },
};
