/*
 * Lists the address of each file in a pack. The style is read first because it names the tilesets,
 * sprite and fonts; each tileset is then read in turn for its tile template and zooms, from which
 * the tile addresses are made. Only addresses are returned, and a failed read rejects the whole
 * list.
 */
import { fetchJson } from '@libs/platform/network/fetchJson';
import type { StyleSpecification } from 'maplibre-gl';

import type { PackOptions } from '../../offlineTypes';
import { resolveAddress } from '../view/resolveAddress';
import { countTiles, tileAddresses, tileRanges } from './packTiles';

type TileJSON = { tiles: string[]; minzoom?: number; maxzoom?: number };

const TILE_LIMIT = 50_000;
export const TILE_LIMIT_MESSAGE = 'tile count limit exceeded';

const read = <Content>(address: string, signal: AbortSignal) =>
  fetchJson<Content>(address, { signal, limit: 30_000, failure: `${address}: ` });

/** Latin letters. MapLibre draws all others itself when their file is missing. */
const glyphAddresses = ({ glyphs, layers }: StyleSpecification) => {
  if (!glyphs) return [];
  const fonts = layers.map((layer) => (layer.type === 'symbol' ? layer.layout?.['text-font'] : undefined));
  // An expression with nested arrays, such as ['step', ['zoom'], …], names no fixed fonts and is
  // dropped.
  const stacks = fonts.filter(
    (font) => Array.isArray(font) && font.every((name) => typeof name === 'string'),
  );
  // As text ['A', 'B'] becomes 'A,B', the form that {fontstack} takes. It also lets the Set drop
  // equal stacks, which as arrays would all count as different.
  const names = new Set(stacks.map(String));
  return [...names].map((name) =>
    resolveAddress(glyphs).replace('{fontstack}', name).replace('{range}', '0-255'),
  );
};

const spriteAddresses = ({ sprite }: StyleSpecification) =>
  typeof sprite === 'string'
    ? ['.json', '.png', '@2x.json', '@2x.png'].map((ending) => resolveAddress(`${sprite}${ending}`))
    : [];

/** The address of every file that the map needs to draw a pack without a network. */
export const packFiles = async (options: PackOptions, signal: AbortSignal): Promise<string[]> => {
  const styleAddress = resolveAddress(options.styleURL);
  const style = await read<StyleSpecification>(styleAddress, signal);
  const sources = Object.values(style.sources).map((source) => ('url' in source ? source.url : undefined));
  const tilesets = [...sources, ...(options.tilesets ?? [])].filter((url) => url !== undefined);
  // Sources that share a tileset must count its tiles once.
  const tilesetAddresses = [...new Set(tilesets.map(resolveAddress))];
  const files = [styleAddress, ...tilesetAddresses, ...spriteAddresses(style), ...glyphAddresses(style)];

  let count = 0;
  for (const tileset of tilesetAddresses) {
    const { tiles, ...zooms } = await read<TileJSON>(tileset, signal);
    const ranges = tileRanges(options, zooms);
    count += countTiles(ranges);
    // The sum runs over all tilesets and is checked before this one's addresses are built, so a
    // huge box fails early. Exactly 50,000 still passes.
    if (count > TILE_LIMIT) throw new Error(TILE_LIMIT_MESSAGE);
    if (tiles[0]) files.push(...tileAddresses(tiles[0], ranges));
  }
  return files;
};
