/** Where the tile that holds a place stands among those of its zoom: counted from the west, and from the north. */
export const tileColumn = (longitude: number, zoom: number) =>
  Math.floor(((longitude + 180) / 360) * 2 ** zoom);

export const tileRow = (latitude: number, zoom: number) => {
  const radians = (latitude * Math.PI) / 180;
  return Math.floor(((1 - Math.asinh(Math.tan(radians)) / Math.PI) / 2) * 2 ** zoom);
};
