import { type Glyph, glyphs, letters, place, sign } from './glyphs';
import { dot, looks, mapScene, onRiver, type SceneOptions, stretch } from './mapScene';
import { badge } from './pins';
import { routeColors } from './pois';
import { type Drawing, type Drawings, group, line, mix, path, rect, text } from './svg';

const size = 240;
const tile = (...parts: string[]): Drawing => ({ width: size, height: size, body: parts.join('') });
const scene = (look: keyof typeof looks, options: SceneOptions = {}) =>
  mapScene(size, size, looks[look], { roads: false, ...options });

/** The fields that land belongs to, as the parcel layer draws them. */
export const parcels = (width: number, height: number, colors: string[], edge: string) => {
  const rows = [0, 0.24, 0.5, 0.72, 1];
  return group(
    {},
    ...rows.slice(1).flatMap((bottom, row) => {
      const top = rows[row]!;
      const cuts = [0, 0.22 + row * 0.07, 0.52 + (row % 2) * 0.14, 0.8 - row * 0.03, 1];
      return cuts
        .slice(1)
        .map((right, column) =>
          rect(
            cuts[column]! * width,
            top * height,
            (right - cuts[column]!) * width,
            (bottom - top) * height,
            colors[(row * 3 + column) % colors.length]!,
            { stroke: edge, strokeWidth: Math.min(width, height) / 110 },
          ),
        );
    }),
  );
};

export const publicGreen = '#5fce5c99';
export const privateRed = '#f7434399';

const glow = (d: string, color: string) => line(d, '#ffffff', 15) + line(d, color, 9);

/** Depths from the shore to the middle, as on a fishing chart. */
export const depths = (shape: string, x: number, y: number, lineWidth = 1.5) =>
  ['#c9e6f8', '#9dcff0', '#6bb0e3', '#3f90d2', '#2271bb', '#14559b', '#0b3c78']
    .map((color, index) => {
      const scale = 1 - index * 0.135;
      const [left, top] = [x * (1 - scale) + index * x * 0.02, y * (1 - scale) - index * y * 0.015];
      return path(shape, color, {
        transform: `translate(${left} ${top}) scale(${scale}) rotate(${index * 4} ${x} ${y})`,
        stroke: '#ffffff',
        strokeWidth: lineWidth / scale,
        strokeOpacity: 0.75,
      });
    })
    .join('');

export const bigLake = 'M20 120C14 50 70 22 128 26s98 40 92 96-52 52-78 84-112 4-122-86z';

const routeIcon = (color: string, glyph: Glyph, water: string) =>
  tile(
    rect(0, 0, size, size, mix(water, '#ffffff', 0.1)),
    [40, 90, 140, 190, 240]
      .map((y) => line(`M-20 ${y}q35-22 70 0t70 0t70 0t70 0`, mix(water, '#ffffff', 0.25), 5))
      .join(''),
    line('M-10 196C60 210 80 150 130 168s60-20 130-30', color, 15),
    place(glyph, 118, 92, 138, '#ffffff'),
  );

const event = { color: '#872a72', glyph: sign('trophy') };

export const maps: Drawings = {
  'map/dark.png': tile(mapScene(size, size, looks.dark)),
  'map/light.png': tile(mapScene(size, size, looks.light)),
  'map/outdoors.png': tile(mapScene(size, size, looks.topographic)),
  'map/satellite.jpg': tile(mapScene(size, size, looks.satellite)),
  'map/publicLand.jpg': tile(scene('satellite', { under: parcels(size, size, [publicGreen], '#e8ffe6') })),
  'map/privateLand.jpg': tile(scene('satellite', { under: parcels(size, size, [privateRed], '#ffe3e3') })),
  'map/landOwner.jpg': tile(
    scene('satellite', {
      lake: false,
      under: parcels(size, size, [publicGreen, privateRed, privateRed], '#ffffff'),
    }),
    ...['R. Alder', 'State', 'J. Moss'].map((name, index) =>
      text(name, [62, 176, 120][index]!, [44, 62, 214][index]!, 25, '#ffffff', {
        textAnchor: 'middle',
        stroke: '#14201a',
        strokeWidth: 5,
        'paint-order': 'stroke',
      }),
    ),
  ),
  'map/hydrologyRivers.jpg': tile(
    scene('topographic', { lake: false }),
    line(stretch(0, 1, size, size), '#1f7fe0', 13),
  ),
  'map/hydrologyLakes.jpg': tile(
    scene('topographic', { river: 0, lake: false }),
    path(bigLake, '#4aa8ee', { stroke: '#1f7fe0', strokeWidth: 8 }),
  ),
  'map/featuredRivers.jpg': tile(
    scene('satellite', { lake: false }),
    glow(stretch(-0.02, 1.02, size, size), '#00b9dc'),
    ...[0.25, 0.6].map((share) => {
      const { x, y } = onRiver(share, size, size);
      return dot(x, y, 17, '#1946ba');
    }),
  ),
  'map/featuredLakes.jpg': tile(
    scene('satellite', { river: 0, lake: false }),
    path(bigLake, '#00809c', { stroke: '#ffffff', strokeWidth: 7 }),
    place(sign('star'), 122, 112, 74, '#ffffff'),
  ),
  'map/rapids.jpg': tile(
    scene('topographic', { lake: false, river: 30 }),
    line(stretch(0, 1, size, size), '#ffffff', 7, { strokeDasharray: '16 20' }),
    group(
      { transform: 'translate(56 60)' },
      badge({ color: '#d9860a', glyph: letters('III', 15), fill: 0.75 }, 'light').body,
    ),
  ),
  'map/lakeTrails.jpg': tile(
    scene('topographic', { river: 0, lake: false }),
    path(bigLake, '#6cb8e6', { stroke: '#3f8fc4', strokeWidth: 5 }),
    line('M48 150C80 60 110 170 140 110s30-50 56-34', '#0f4fbf', 8, { strokeDasharray: '2 16' }),
    dot(48, 150, 14, '#068f56'),
    dot(196, 76, 14, '#c3320b'),
  ),
  'map/bathymetry.png': tile(scene('topographic', { river: 0, lake: false }), depths(bigLake, 122, 116)),
  'map/whitewaterRouteLayerIcon.png': routeIcon(routeColors.whitewater, glyphs.rapids, '#125f78'),
  'map/riverRouteLayerIcon.png': routeIcon(routeColors.river, sign('kayaking'), '#1c6b4a'),
  'map/lakeRouteLayerIcon.png': routeIcon(routeColors.lake, sign('rowing'), '#1946ba'),
  'map/oceanRouteLayerIcon.png': routeIcon(routeColors.ocean, glyphs.ocean, '#0f2f6b'),
  'map/americanRiversIcon.png': badge({ color: '#c3320b', glyph: sign('water-alert') }, 'light'),
  'map/centroid.png': badge({ color: '#00809c', glyph: glyphs.lake, outline: 'soft' }, 'light', 96),
  'map/route.png': { width: 96, height: 96, body: place(sign('map-marker-path'), 48, 48, 92, '#1946ba') },
  'map/tu-event.png': badge(event, 'light'),
};
