import type { Feature, Geometry, Position } from 'geojson';

/** What a user's KML, GPX or GeoJSON file holds for the app. */
export interface SpatialFile {
  routes: { name: string; line: Position[] }[];
  waypoints: { name: string; place: Position }[];
}

/** These files are flat enough to be read without a parser for all of XML. */
const elements = (xml: string, tags: string) =>
  [...xml.matchAll(new RegExp(String.raw`<(${tags})\b([^>]*)>([\s\S]*?)</\1>`, 'g'))].map(
    ([, , attributes = '', content = '']) => ({ attributes, content }),
  );

const plainText = (text: string) =>
  text
    .replaceAll(/<!\[CDATA\[([\s\S]*?)\]\]>/g, '$1')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>')
    .replaceAll('&quot;', '"')
    .replaceAll('&apos;', "'")
    .replaceAll('&amp;', '&')
    .trim();

const nameIn = (content: string) => plainText(elements(content, 'name')[0]?.content ?? '');

const gpxPlaces = (xml: string, tag: string) =>
  [...xml.matchAll(new RegExp(String.raw`<${tag}\b[^>]*>`, 'g'))].map(([element]) =>
    ['lon', 'lat'].map((key) => Number(new RegExp(`\\b${key}\\s*=\\s*["']([^"']*)`).exec(element)?.[1])),
  );

const readGpx = (xml: string): Feature[] => [
  ...elements(xml, 'trk|rte').flatMap(({ content }) => {
    const segments = elements(content, 'trkseg').map((segment) => gpxPlaces(segment.content, 'trkpt'));
    const lines = segments.length > 0 ? segments : [gpxPlaces(content, 'rtept')];
    return lines.map((coordinates) => feature(nameIn(content), { type: 'LineString', coordinates }));
  }),
  ...elements(xml, 'wpt').map(({ attributes, content }) =>
    feature(nameIn(content), { type: 'Point', coordinates: gpxPlaces(`<wpt ${attributes}>`, 'wpt')[0]! }),
  ),
];

const readKml = (xml: string): Feature[] =>
  elements(xml, 'Placemark').flatMap(({ content }) =>
    elements(content, 'Point|LineString').map((shape) => {
      const coordinates = (elements(shape.content, 'coordinates')[0]?.content ?? '')
        .trim()
        .split(/\s+/)
        .map((place) => place.split(',').slice(0, 2).map(Number));
      const geometry: Geometry =
        coordinates.length > 1
          ? { type: 'LineString', coordinates }
          : { type: 'Point', coordinates: coordinates[0]! };
      return feature(nameIn(content), geometry);
    }),
  );

const feature = (name: string, geometry: Geometry): Feature => ({
  type: 'Feature',
  properties: { name },
  geometry,
});

const readGeoJson = (text: string): Feature[] => {
  const document = JSON.parse(text);
  if (document.type === 'FeatureCollection') return document.features;
  return [document.type === 'Feature' ? document : feature('', document)];
};

const isPlace = (place: Position | undefined) =>
  !!place && place.length >= 2 && Math.abs(place[0]!) <= 180 && Math.abs(place[1]!) <= 90;

/** The routes and waypoints of a file; throws when it can't be read or holds none. */
export const readSpatialFile = (fileName: string, text: string): SpatialFile => {
  const extension = fileName.split('.').at(-1);
  const features =
    extension === 'gpx' ? readGpx(text) : extension === 'kml' ? readKml(text) : readGeoJson(text);
  const found: SpatialFile = { routes: [], waypoints: [] };
  for (const { geometry, properties } of features) {
    const name = String(properties?.name || fileName.replace(/\.\w+$/, ''));
    const lines =
      geometry?.type === 'LineString'
        ? [geometry.coordinates]
        : geometry?.type === 'MultiLineString'
          ? geometry.coordinates
          : [];
    for (const line of lines) if (line.length > 1 && line.every(isPlace)) found.routes.push({ name, line });
    if (geometry?.type === 'Point' && isPlace(geometry.coordinates))
      found.waypoints.push({ name, place: geometry.coordinates });
  }
  if (found.routes.length + found.waypoints.length === 0)
    throw new Error('The file holds no routes and no waypoints.');
  return found;
};
