import polyline from '@mapbox/polyline';
import type { Position } from 'geojson';

/** What is drawn over a still map, as its address says. */
export type Overlay =
  | { kind: 'path'; width: number; color: string; line: Position[] }
  | { kind: 'pin'; marker: string; color: string; place: Position };

const pattern =
  /path-(?<width>[\d.]+)\+(?<stroke>[\da-f]{3,6})(?:-[\d.]+)?\((?<line>[^)]*)\)|pin-[sl](?:-(?<marker>[\w-]+))?(?:\+(?<color>[\da-f]{3,6}))?\((?<place>[-\d.,]+)\)/gi;

/** Reads `path-5+00e5ff(encoded line),pin-s-harbor+0098ec(-111.5,45.2)`. */
export const parseOverlays = (text: string): Overlay[] =>
  [...text.matchAll(pattern)].map(({ groups = {} }) =>
    groups.line === undefined
      ? {
          kind: 'pin',
          marker: groups.marker ?? 'marker',
          color: `#${groups.color ?? '0098ec'}`,
          place: groups.place!.split(',').map(Number),
        }
      : {
          kind: 'path',
          width: Number(groups.width),
          color: `#${groups.stroke}`,
          line: polyline.decode(groups.line).map(([latitude, longitude]) => [longitude, latitude]),
        },
  );

export const placesOf = (overlay: Overlay): Position[] =>
  overlay.kind === 'path' ? overlay.line : [overlay.place];
