import { failure, png } from '../http/replies';
import type { Call, Route } from '../http/router';
import { remembered } from '../remembered';
import { lookOf } from '../styles/looks';
import { fish } from './fish';
import { frameAround, frameOf } from './mapFrame';
import { parseOverlays, placesOf } from './overlays';
import { ad, face, sign } from './portrait';
import { scene, seedOf } from './scene';
import { stillMap } from './stillMap';

/** The first word of a name says what the picture shows: `face-maya`, `sign-eddy-coffee-cup`, `fish-brown-trout-3`, `canoe-roll-session`. */
const photo = remembered(100, (name: string) => {
  if (name.startsWith('face-')) return face(seedOf(name));
  if (name.startsWith('ad-')) return ad(name, seedOf(name));
  return name.startsWith('sign-') ? sign(name, seedOf(name)) : scene(name);
});

const sizePattern = /^(\d+)x(\d+)(@2x)?$/;
/** As with the vendor: points to a side. */
const largest = 1280;

/** `auto` shows all overlays; else longitude, latitude, zoom and bearing, which is ignored. */
const stillMapAnswer = async ({ url, params }: Call) => {
  const look = lookOf(params.account!, params.style!);
  const [, width = '0', height = '0', sharp] = sizePattern.exec(params.size!) ?? [];
  const size = [Number(width), Number(height)] as const;
  const overlays = parseOverlays(params.overlays ?? '');
  const [longitude, latitude, zoom = 12] = params.position!.split(',').map(Number);
  const placed = Number.isFinite(longitude) && Number.isFinite(latitude);
  const drawable = Math.min(...size) > 0 && Math.max(...size) <= largest;
  if (!look || !drawable || (!placed && overlays.length === 0))
    return failure(422, 'The style, the size or the position is unknown.');
  const frame = placed
    ? frameAround(...size, [longitude!, latitude!], Math.max(0, Math.min(20, zoom || 0)))
    : frameOf(...size, overlays.flatMap(placesOf), Number(url.searchParams.get('padding') ?? 20));
  return png(await stillMap(frame, look, overlays, sharp ? 2 : 1));
};

export const pictureRoutes: Route[] = [
  ['GET', '/styles/v1/{account}/{style}/static/{overlays}/{position}/{size}', stillMapAnswer],
  ['GET', '/styles/v1/{account}/{style}/static/{position}/{size}', stillMapAnswer],
  // Sample photos. Any name has one but "missing", for screens that must bear a broken address.
  [
    'GET',
    '/pictures/{name}.png',
    ({ params }) =>
      params.name === 'missing'
        ? failure(404, 'No picture')
        : png(photo(params.name!.replace(/-small$/, ''))),
  ],
  ['GET', '/library/species/medium-res/{species}.png', ({ params }) => png(fish(params.species!, 900))],
  [
    'GET',
    '/library/species/thumbnails/{species}-thumbnail.png',
    ({ params }) => png(fish(params.species!, 240)),
  ],
];
