import type { Feature } from 'geojson';

import { typeToIconId } from '@/map/layers/points/poiIcons';
import { tdIconImages } from '@/map/state/iconImages';

import { selectedPointIcon } from './selectedPointIcon';

const rapids = ['I', 'II', 'III', 'IV', 'V', 'VI'].map((grade) => `Class ${grade}`);

test.each(['light', 'dark'] as const)('every kind of place stays on a %s map when it is tapped', (mode) => {
  const pictureOf = (properties: object) => selectedPointIcon({ properties } as Feature, mode);
  const types = Object.keys(typeToIconId).map((type) => pictureOf({ pointOfInterestTypeName: type }));
  const classes = rapids.map((rapidClass) => pictureOf({ pointOfInterestTypeName: 'Rapids', rapidClass }));
  expect([...types, ...classes].filter((picture) => !tdIconImages[picture])).toEqual([]);
  expect(classes.slice(-2)).toEqual(['qmLightRapidClassVSelected', 'qmLightRapidClassVSelected']);
});
