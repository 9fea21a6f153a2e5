/**
 * Catches and observations keep the weather as the class of its picture. These are the conditions that users
 * choose from, in the order of the list.
 */
export const weatherConditionMap: Record<string, string> = {
  Sunny: 'wi wi-day-sunny',
  Cloudy: 'wi wi-cloudy',
  'Partly cloudy': 'wi wi-day-cloudy',
  'Light rain': 'wi wi-day-rain',
  'Light sleet': 'wi wi-day-sleet',
  'Light snow': 'wi wi-day-snow',
  Thunderstorms: 'wi wi-day-thunderstorm',
  Heat: 'wi wi-hot',
  Snow: 'wi wi-snow',
  Fog: 'wi wi-day-fog',
};

export const weatherConditionOptions = Object.entries(weatherConditionMap).map(([label, value]) => ({
  label,
  value,
}));

export const getWeatherCondition = (condition: string) => weatherConditionMap[condition];

/** Only look-ups find these; users can't choose them. */
const foundConditions: Record<string, string> = {
  'wi wi-day-showers': 'Showers',
  'wi wi-snowflakeCold': 'Cold',
};

export const getConditionFromIcon = (icon: string) =>
  weatherConditionOptions.find(({ value }) => value === icon)?.label ?? foundConditions[icon];

/** The choices of a form, with the one that it holds. */
export const weatherOptionsWith = (icon: string | undefined) => {
  const found = foundConditions[icon ?? ''];
  return found ? [...weatherConditionOptions, { label: found, value: icon! }] : weatherConditionOptions;
};

/** What the weather service's phrases may contain. The first that fits wins, so "light rain" precedes "rain". */
export const phraseToIconMap: Record<string, string> = {
  'partly cloudy': 'wi wi-day-cloudy',
  cloudy: 'wi wi-cloudy',
  fog: 'wi wi-day-fog',
  'light rain': 'wi wi-day-rain',
  storm: 'wi wi-day-thunderstorm',
  thunder: 'wi wi-day-thunderstorm',
  rain: 'wi wi-day-rain',
  showers: 'wi wi-day-showers',
  sleet: 'wi wi-day-sleet',
  'light snow': 'wi wi-day-snow',
  hot: 'wi wi-hot',
  snow: 'wi wi-snow',
  cold: 'wi wi-snowflakeCold',
  sunny: 'wi wi-day-sunny',
  overcast: 'wi wi-cloudy',
  mist: 'wi wi-day-fog',
  haze: 'wi wi-day-fog',
  drizzle: 'wi wi-day-rain',
  flurries: 'wi wi-day-snow',
  'ice pellets': 'wi wi-day-sleet',
};

export const getIconFromPhrase = (phrase: string) => {
  const words = phrase.toLowerCase();
  return (
    Object.entries(phraseToIconMap).find(([keyword]) => words.includes(keyword))?.[1] ?? 'wi wi-day-sunny'
  );
};

interface WeatherData {
  temperature: string | null;
  icon: string | null;
}

/**
 * Reads the one text in which older catches keep their weather: "54 wi wi-day-rain",
 * "54°F{{wi wi-day-rain}}" or "54° - Light rain".
 */
export const parseWeatherData = (weather: string | null | undefined): WeatherData => {
  if (!weather) return { temperature: null, icon: null };
  const words = weather.split(' ');
  const start = words.indexOf('wi');
  if (start === 0 || start === 1)
    return { temperature: (start && words[0]) || null, icon: words.slice(start, start + 2).join(' ') };

  const [before = '', inBraces] = weather.split('{{');
  const [first = '', condition = ''] = before.split(' - ');
  return {
    temperature: (inBraces === undefined ? first : before).split('°')[0] || null,
    icon: inBraces?.split('}}')[0] ?? weatherConditionMap[condition] ?? null,
  };
};

/** The moon's phases in their order, each with its glyph in the Material Community set. */
export const moonPhaseGlyphs = {
  'New Moon': 'moon-new',
  'Waxing Crescent': 'moon-waxing-crescent',
  'First Quarter': 'moon-first-quarter',
  'Waxing Gibbous': 'moon-waxing-gibbous',
  'Full Moon': 'moon-full',
  'Waning Gibbous': 'moon-waning-gibbous',
  'Last Quarter': 'moon-last-quarter',
  'Waning Crescent': 'moon-waning-crescent',
} as const;
