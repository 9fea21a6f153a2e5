/** By the weather service's codes. */
const descriptions: Record<number, string> = {
  1000: 'sunny',
  1100: 'mostly clear',
  1101: 'partly cloudy',
  1102: 'mostly cloudy',
  1001: 'cloudy',
  2000: 'foggy',
  2100: 'foggy',
  4000: 'drizzle',
  4200: 'light rain',
  4001: 'rainy',
  4201: 'heavy rain',
  8000: 'thunderstorms',
  5001: 'flurries',
  5100: 'light snow',
  5000: 'snowy',
  5101: 'heavy snow',
  6000: 'freezing drizzle',
  6200: 'freezing drizzle',
  6001: 'freezing rain',
  6201: 'freezing rain',
  7000: 'ice pellets',
  7101: 'ice pellets',
  7102: 'ice pellets',
};

const precipitationTypes: Record<number, string> = {
  1: 'Rain',
  2: 'Snow',
  3: 'Freezing Rain',
  4: 'Ice Pellets',
};

export const getFriendlyWeatherDescription = (code: number | null | undefined) =>
  descriptions[code ?? 0] ?? 'clear';

export const getFriendlyPrecipitationType = (code: number | null | undefined) =>
  precipitationTypes[code ?? 0] ?? '';
