/** A picture's path with its folders joined by "_": how the app names its pictures. */
export const flatName = (path: string) => path.replaceAll('/', '_');

/** "layers_weather_aqi-legend.png" is shown by `LayersWeatherAqiLegendImg`. */
export const elementName = (flat: string) => {
  const pieces = flat.slice(0, flat.lastIndexOf('.')).split(/[_-]/);
  return `${pieces.map((piece) => piece.charAt(0).toUpperCase() + piece.slice(1)).join('')}Img`;
};
