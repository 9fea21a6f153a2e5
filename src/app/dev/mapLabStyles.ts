/** A style document of the kind the vendor writes: with things that only its own renderer knows. */
const document = JSON.stringify({
  version: 8,
  fog: { range: [1, 2] },
  projection: { name: 'globe' },
  glyphs: 'mapbox://fonts/mapbox/{fontstack}/{range}.pbf',
  sources: {
    composite: {
      type: 'geojson',
      data: {
        type: 'Feature',
        properties: { name: 'Labville' },
        geometry: { type: 'Point', coordinates: [-111.72, 45.2] },
      },
    },
  },
  layers: [
    { id: 'sky', type: 'sky', paint: { 'sky-type': 'atmosphere' } },
    { id: 'background', type: 'background', paint: { 'background-color': '#dfe8d8' } },
    {
      id: 'settlement-label',
      type: 'symbol',
      source: 'composite',
      filter: ['case', ['<', ['pitch'], 50], true, ['<', ['distance-from-center'], 3]],
      layout: { 'text-field': ['get', 'name'], 'text-font': ['DIN Pro Medium'] },
    },
  ],
});

export const mapLabStyles = {
  Outdoors: { styleURL: 'mapbox://styles/mapbox/outdoors-v12' },
  Night: { styleURL: 'mapbox://styles/mapbox/navigation-night-v1' },
  Document: { styleJSON: document },
};
export type MapLabStyle = keyof typeof mapLabStyles;
