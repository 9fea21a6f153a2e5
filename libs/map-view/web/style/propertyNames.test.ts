import { latest } from '@maplibre/maplibre-gl-style-spec';

test('the names of style properties are those of the installed MapLibre', async () => {
  const names = Object.entries(latest)
    .filter(([group]) => /^(layout|paint)_/.test(group))
    .map(([group, properties]) => [group, Object.keys(properties as object)]);
  await expect(`${JSON.stringify(Object.fromEntries(names), null, 2)}\n`).toMatchFileSnapshot(
    'propertyNames.json',
  );
});
