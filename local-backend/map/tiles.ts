/** Tilesets that are pictures; all others hold vectors. */
const pictures: [pattern: RegExp, tileset: { maxzoom: number; encoding?: string; suffix: string }][] = [
  [/terrain-dem/, { maxzoom: 14, encoding: 'mapbox', suffix: '@2x.png' }],
  [/terrain-rgb/, { maxzoom: 14, encoding: 'mapbox', suffix: '.png' }],
  [/satellite/, { maxzoom: 15, suffix: '.png' }],
];
const vectors = { maxzoom: 14, suffix: '.mvt' };

/** Tells a map where to get the tiles of one tileset, or of several joined by commas. */
export const tileJson = (origin: string, ids: string) => {
  const { suffix, ...kind } = pictures.find(([pattern]) => pattern.test(ids))?.[1] ?? vectors;
  return {
    tilejson: '2.2.0',
    minzoom: 0,
    ...kind,
    tiles: [`${origin}/v4/${ids}/{z}/{x}/{y}${suffix}`],
  };
};
