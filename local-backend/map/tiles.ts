/** Tilesets that are pictures; all others hold vectors. */
const pictures: [pattern: RegExp, tileset: { maxzoom: number; encoding?: string }][] = [
  [/terrain-dem/, { maxzoom: 14, encoding: 'mapbox' }],
  [/satellite/, { maxzoom: 15 }],
];

/** Tells a map where to get the tiles of one tileset, or of several joined by commas. */
export const tileJson = (origin: string, ids: string) => {
  const picture = pictures.find(([pattern]) => pattern.test(ids))?.[1];
  return {
    tilejson: '2.2.0',
    minzoom: 0,
    ...(picture ?? { maxzoom: 14 }),
    tiles: [`${origin}/v4/${ids}/{z}/{x}/{y}.${picture ? 'png' : 'mvt'}`],
  };
};
