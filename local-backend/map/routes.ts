import { failure, glyphRange, json, png, vectorTileReply } from '../http/replies';
import type { Call, Route } from '../http/router';
import { elevationTile } from '../raster/elevationTile';
import { satelliteTile } from '../raster/satelliteTile';
import { remembered } from '../remembered';
import { glyphs } from '../styles/glyphs';
import { mapStyle } from '../styles/mapStyle';
import { spriteIndex, spritePicture } from '../styles/sprite';
import { tileQuery, vectorTile } from '../tiles';
import { tileJson } from './tiles';
import { userRouteTiles } from './userRoutes';

type Place = [z: number, x: number, y: number];
const place = ({ z, x, y }: Call['params']): Place => [Number(z), Number(x), Number(y)];

/** Some 60 MB of each kind. */
const elevation = remembered(500, elevationTile);
const satellite = remembered(500, satelliteTile);
const vectors = remembered(2000, vectorTile);

/** The map vendor's web services, under the vendor's own addresses. */
export const mapRoutes: Route[] = [
  userRouteTiles,
  ['GET', '/v4/{ids}.json', ({ url, params }) => json(tileJson(url.origin, params.ids!))],
  [
    'GET',
    '/v4/{ids}/{z}/{x}/{y}.mvt',
    ({ params }) => vectorTileReply(vectors(params.ids!, ...place(params))),
  ],
  [
    'GET',
    '/v4/{ids}/tilequery/{lon},{lat}.json',
    ({ url, params }) => {
      const [lon, lat, radius] = [params.lon, params.lat, url.searchParams.get('radius')].map(Number);
      return json(tileQuery(params.ids!, lon!, lat!, radius!));
    },
  ],
  [
    'GET',
    '/api/v1/sources/parcel/layers/{id}/{z}/{x}/{y}.mvt',
    ({ params }) => vectorTileReply(vectors(params.id!, ...place(params))),
  ],
  [
    'GET',
    '/v4/{id}/{z}/{x}/{y}.png',
    async ({ params }) =>
      png(await (params.id!.includes('terrain') ? elevation : satellite)(...place(params), 256)),
  ],
  ['GET', '/styles/v1/{account}/{style}/sprite.json', () => json(spriteIndex(1))],
  ['GET', '/styles/v1/{account}/{style}/sprite@2x.json', () => json(spriteIndex(2))],
  ['GET', '/styles/v1/{account}/{style}/sprite.png', () => png(spritePicture(1))],
  ['GET', '/styles/v1/{account}/{style}/sprite@2x.png', () => png(spritePicture(2))],
  [
    'GET',
    '/styles/v1/{account}/{style}',
    ({ params: { account = '', style = '' } }) => {
      const document = mapStyle(account, style);
      return document ? json(document) : failure(404, `There is no style ${account}/${style}.`);
    },
  ],
  [
    'GET',
    '/fonts/v1/{account}/{stack}/{start}-{end}.pbf',
    async ({ params }) => glyphRange(await glyphs(params.stack!, Number(params.start))),
  ],
];
