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
      expect(uuids).toContain('riverUuid' in properties ? properties.riverUuid : properties.uuid);
    }
  }
});

test('records keep their ids from build to build: links and stored data hold them', () => {
  const madison = rivers.features.find(({ properties }) => properties.name === 'Madison River')!.properties;
  const gauge = gauges.features.find(({ properties }) => properties.siteId === '06040000')!.properties;
  expect([madison.id, madison.uuid]).toEqual([1, '4beeeedc-5978-43ec-a29a-3950aa30a438']);
  expect([gauge.id, gauge.riverUuid]).toEqual([1585, madison.uuid]);
});
