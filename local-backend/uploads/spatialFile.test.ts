// @vitest-environment node
import { readSpatialFile } from './spatialFile';

const line = [
  [-111.5, 45.2],
  [-111.4, 45.3],
];

test.each([
  [
    'trip.gpx',
    `<gpx><wpt lat="45.2" lon="-111.5"><ele>1500</ele><name>Put-in &amp; parking</name></wpt>
     <trk><name><![CDATA[Lower canyon]]></name><trkseg><trkpt lat="45.2" lon="-111.5"/><trkpt lon="-111.4" lat="45.3"><ele>1</ele></trkpt></trkseg></trk></gpx>`,
  ],
  [
    'trip.kml',
    `<kml><Document><Placemark><name>Put-in &amp; parking</name><Point><coordinates>-111.5,45.2,0</coordinates></Point></Placemark>
     <Placemark><name>Lower canyon</name><LineString><coordinates>
       -111.5,45.2,0 -111.4,45.3,0 </coordinates></LineString></Placemark></Document></kml>`,
  ],
  [
    'trip.geojson',
    JSON.stringify({
      type: 'FeatureCollection',
      features: [
        {
          type: 'Feature',
          properties: { name: 'Put-in & parking' },
          geometry: { type: 'Point', coordinates: line[0] },
        },
        {
          type: 'Feature',
          properties: { name: 'Lower canyon' },
          geometry: { type: 'MultiLineString', coordinates: [line] },
        },
      ],
    }),
  ],
])('reads the route and the waypoint of %s', (name, text) => {
  expect(readSpatialFile(name, text)).toEqual({
    routes: [{ name: 'Lower canyon', line }],
    waypoints: [{ name: 'Put-in & parking', place: line[0] }],
  });
});

test('a file without any place in it is refused', () => {
  expect(() => readSpatialFile('trip.gpx', '<gpx><wpt lat="north" lon="-111"/></gpx>')).toThrow(
    'holds no routes',
  );
  expect(() => readSpatialFile('trip.geojson', 'not json')).toThrow(SyntaxError);
});
