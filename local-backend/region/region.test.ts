import { abroad, gauges, lakes, places, rivers } from '.';

const areas = [{ rivers, lakes, places, gauges }, ...Object.values(abroad)];

test('every place and gauge lies on a water that exists, and every id is used once', () => {
  const waters = areas.flatMap((area) => [...area.rivers.features, ...area.lakes.features]);
  const uuids = new Set(waters.map(({ properties }) => properties.uuid));
  for (const kind of [
    waters,
    areas.flatMap((area) => area.places.features),
    areas.flatMap((area) => area.gauges.features),
  ]) {
    expect(new Set(kind.map(({ id }) => id)).size).toBe(kind.length);
    expect(new Set(kind.map(({ properties }) => properties.uuid)).size).toBe(kind.length);
    for (const { id, properties } of kind) {
      expect(properties.id).toBe(id);
      if ('riverUuid' in properties) expect(uuids).toContain(properties.riverUuid);
    }
  }
});

test('records keep their ids from build to build: links and stored data hold them', () => {
  const madison = rivers.features.find(({ properties }) => properties.name === 'Madison River')!.properties;
  const gauge = gauges.features.find(({ properties }) => properties.siteId === '06040000')!.properties;
  expect([madison.id, madison.uuid]).toEqual([24, 'c58173ab-7e68-4704-a1a9-4fa84fb8aab9']);
  expect([gauge.id, gauge.riverUuid]).toEqual([1585, madison.uuid]);
});
