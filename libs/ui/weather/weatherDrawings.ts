/** A picture of 24 by 24: lines, and shapes that are tinted, too. */
interface WeatherDrawing {
  lines: string;
  shapes?: string;
}

const sun = 'M16.5 12a4.5 4.5 0 1 1-9 0 4.5 4.5 0 0 1 9 0z';
const rays =
  'M12 2.5v2M12 19.5v2M2.5 12h2M19.5 12h2M5.3 5.3l1.4 1.4M17.3 17.3l1.4 1.4M18.7 5.3l-1.4 1.4M6.7 17.3l-1.4 1.4';
/** In the middle, and higher up where something falls out of it. */
const cloud = 'M7 18.5a4 4 0 0 1-.4-8A5.6 5.6 0 0 1 17.3 9.7a4.45 4.45 0 0 1-.3 8.8z';
const highCloud = 'M7 14a4 4 0 0 1-.4-8A5.6 5.6 0 0 1 17.3 5.2 4.45 4.45 0 0 1 17 14z';
const flakeAt = (x: number, y: number) =>
  `M${x} ${y - 1.7}v3.4M${x - 1.5} ${y - 0.85}l3 1.7M${x + 1.5} ${y - 0.85}l-3 1.7`;

export const weatherDrawings: Record<string, WeatherDrawing> = {
  'wi wi-day-sunny': { shapes: sun, lines: rays },
  'wi wi-cloudy': { shapes: cloud, lines: '' },
  'wi wi-day-cloudy': {
    shapes: 'M6.5 20a3.5 3.5 0 0 1-.3-7A4.9 4.9 0 0 1 15.5 12.3 3.9 3.9 0 0 1 15.3 20z',
    lines: 'M11.8 6.6a4 4 0 1 1 6.3 4.8M15 1.5v1.5M21.8 8.3h-1.5M20 3.5l-1.1 1.1M10 3.5l1.1 1.1',
  },
  'wi wi-day-fog': { shapes: highCloud, lines: 'M4 17.5h12M19 17.5h1M7 21h13M4 21h.5' },
  'wi wi-day-rain': { shapes: highCloud, lines: 'M9.5 17.5l-1 2.5M14.5 17.5l-1 2.5' },
  'wi wi-day-showers': { shapes: highCloud, lines: 'M8 17l-2 5M12.5 17l-2 5M17 17l-2 5' },
  'wi wi-day-sleet': { shapes: highCloud, lines: `M8.5 17l-1.5 4${flakeAt(14.5, 19.5)}` },
  'wi wi-day-snow': { shapes: highCloud, lines: flakeAt(8.5, 19.3) + flakeAt(15, 19.3) },
  'wi wi-snow': { shapes: highCloud, lines: flakeAt(6, 18.2) + flakeAt(12, 20.8) + flakeAt(18, 18.2) },
  'wi wi-day-thunderstorm': { shapes: highCloud, lines: 'M12.5 15.5l-2.5 3.5h4l-2.5 3.5' },
  'wi wi-hot': {
    shapes: 'M9.5 13.8V5a2.5 2.5 0 0 1 5 0v8.8a4.3 4.3 0 1 1-5 0z',
    lines: 'M12 8v9.5M18 5h2.5M18 8.5h2.5M18 12h2.5',
  },
  'wi wi-snowflakeCold': {
    lines:
      'M12 2.5v19M3.8 7.25l16.4 9.5M20.2 7.25l-16.4 9.5M9.5 4.5 12 7l2.5-2.5M9.5 19.5 12 17l2.5 2.5M4 10.8l3.4-.9-.9-3.4M20 13.2l-3.4.9.9 3.4M20 10.8l-3.4-.9.9-3.4M4 13.2l3.4.9-.9 3.4',
  },
};
