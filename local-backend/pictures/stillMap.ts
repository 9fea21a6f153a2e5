import type { Position } from 'geojson';

import { reliefTile } from '../raster/reliefTile';
import { satelliteTile } from '../raster/satelliteTile';
import { lakes, rivers, towns } from '../region';
import type { Look } from '../styles/looks';
import { draw } from './draw';
import type { Frame } from './mapFrame';
import type { Overlay } from './overlays';

const pathOf = (line: Position[], { at }: Frame) =>
  `M${line
    .map((place) =>
      at(place)
        .map((value) => value.toFixed(1))
        .join(' '),
    )
    .join('L')}`;

const background = async (frame: Frame, look: Look): Promise<string> => {
  const z = Math.max(0, Math.floor(frame.zoom));
  const side = 512 * 2 ** (frame.zoom - z);
  const [left, top] = frame.at([-180, 85.0511287798]);
  const tiles: Promise<string>[] = [];
  for (let y = Math.floor(-top / side); top + y * side < frame.height; y++)
    for (let x = Math.floor(-left / side); left + x * side < frame.width; x++) {
      const tile = look.satellite ? satelliteTile(z, x, y, 512) : reliefTile(z, x, y, 512, look);
      tiles.push(
        tile.then(
          (png) =>
            `<image x="${left + x * side}" y="${top + y * side}" width="${side + 0.5}" height="${side + 0.5}" href="data:image/png;base64,${png.toString('base64')}"/>`,
        ),
      );
    }
  return (await Promise.all(tiles)).join('');
};

const waters = (frame: Frame, look: Look) => {
  const wide = Math.max(0.4, (frame.zoom - 6) * 0.4);
  const streams = rivers.features.map(
    ({ geometry, properties }) =>
      `<path stroke-width="${(wide * Math.min(2, 0.4 + properties.stream_order / 4)).toFixed(2)}" d="${pathOf(geometry.coordinates, frame)}"/>`,
  );
  const shores = lakes.features.map(({ geometry }) => pathOf(geometry.coordinates[0]!, frame));
  return `<g fill="none" stroke="${look.river}" stroke-linejoin="round">${streams.join('')}</g><path fill="${look.water}" d="${shores.join('')}"/>`;
};

const names = (frame: Frame) =>
  towns.features
    .map(({ geometry, properties }) => {
      const [x, y] = frame.at(geometry.coordinates);
      return `<text x="${x.toFixed(1)}" y="${y.toFixed(1)}">${properties.name}</text>`;
    })
    .join('');

const signs: Record<string, string> = {
  danger: '<path d="M0-28v9M0-14.5v.1" stroke="#fff" stroke-width="3.4" stroke-linecap="round"/>',
  harbor:
    '<path d="M0-27v14M-4-24h8M-7-18c0 4 3 6 7 6s7-2 7-6" fill="none" stroke="#fff" stroke-width="2.2" stroke-linecap="round"/>',
  campsite: '<path d="M0-29 8-14H-8z" fill="#fff"/>',
};

const overlayDrawing = (overlay: Overlay, frame: Frame) => {
  if (overlay.kind === 'path')
    return `<path fill="none" stroke="${overlay.color}" stroke-width="${overlay.width}" stroke-linecap="round" stroke-linejoin="round" d="${pathOf(overlay.line, frame)}"/>`;
  const [x, y] = frame.at(overlay.place);
  return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)})">
    <path d="M0 0C-3-7-13-12-13-21a13 13 0 0 1 26 0C13-12 3-7 0 0z" fill="${overlay.color}" stroke="#fff" stroke-width="1.6"/>
    ${signs[overlay.marker] ?? '<circle cy="-21" r="5" fill="#fff"/>'}</g>`;
};

/** A picture of the map with lines and pins on it. */
export const stillMap = async (
  frame: Frame,
  look: Look,
  overlays: Overlay[],
  ratio: number,
): Promise<Buffer> =>
  draw(
    frame.width,
    frame.height,
    `${await background(frame, look)}${waters(frame, look)}
    <g font-family="Figtree" font-weight="700" font-size="13" text-anchor="middle" fill="${look.text.place}" stroke="${look.text.halo}" stroke-width="3" stroke-linejoin="round" paint-order="stroke">${names(frame)}</g>
    ${overlays.map((overlay) => overlayDrawing(overlay, frame)).join('')}`,
    ratio,
  );
