import type { Feature } from 'geojson';

import {
  getLocationDrawerCoordinatesFromParcelPress,
  getParcelChipLabel,
  isPublicParcel,
  normalizeParcelsFromFeatures,
} from './parcels';

test.each([
  [{ lbcs_ownership: 4000, owner: 'Ann' }, true],
  [{ lbcs_ownership: 5100 }, true],
  [{ lbcs_ownership: 3999, owner: 'US' }, false],
  [{ lbcs_activity: 7000 }, false],
  [{ lbcs_activity: 7001 }, true],
  [{ lbcs_activity: 7001, owner: 'Ann' }, false],
  [{ lbcs_function: 9510 }, true],
  [{ lbcs_function: 9511 }, false],
  [{ owner: 'Estate of the late owner' }, false],
  [{ owner: 'State of Colorado' }, true],
  [{ owner: 'Monroe Township Farms LLC' }, false],
  [{ owner: 'Monroe Township Board' }, true],
  [{ owner: 'US' }, true],
  [{ owner: 'US LAND HOLDINGS LLC' }, false],
  [{ owner: 'US Forest Service' }, true],
  [{ owner: null }, false],
  [{}, true],
])('%o is public: %o', (parcel, isPublic) => expect(isPublicParcel(parcel)).toBe(isPublic));

const parcel = (properties: Feature['properties'], id?: string): Feature => ({
  type: 'Feature',
  id,
  properties,
  geometry: { type: 'Point', coordinates: [0, 0] },
});

test('lists each parcel once, as the layers show it', () => {
  const features = [
    parcel({ ogc_fid: 1, owner: 'Ann', usedesc: 'Farm' }),
    parcel({ ogc_fid: 1, owner: 'Ann' }),
    parcel({ ogc_fid: 2, owner: 'US' }),
    parcel({}, '3'),
    parcel({ owner: 'Nobody' }),
  ];
  const idsWith = (...on: string[]) =>
    normalizeParcelsFromFeatures(features, {
      publicLand: on.includes('public'),
      privateLand: on.includes('private'),
      landOwner: on.includes('owner'),
    }).map(({ id }) => id);
  expect(idsWith('owner')).toEqual(['1', '2', '3']);
  expect(idsWith('public')).toEqual(['2']);
  expect(idsWith('private', 'owner')).toEqual(['1']);
  expect(idsWith('public', 'private')).toEqual(['1', '2', '3']);
});

test('a parcel without a name goes by its place in the list', () => {
  const summary = { id: '1', classification: 'private' } as const;
  expect(getParcelChipLabel({ ...summary, owner: '  ' }, 2)).toBe('Parcel 3');
  expect(getParcelChipLabel({ ...summary, owner: ' Ann ' }, 2)).toBe('Ann');
});

test('the drawer opens at the finger, or in the middle of a sound parcel', () => {
  const square = (corner: unknown) => ({
    features: [
      {
        type: 'Feature',
        properties: {},
        geometry: { type: 'Polygon', coordinates: [[[0, 0], [4, 0], [4, 2], corner, [0, 0]]] },
      } as Feature,
    ],
  });
  const whereFor = getLocationDrawerCoordinatesFromParcelPress;
  expect(whereFor({ features: [], coordinates: { latitude: 1, longitude: 2 } })).toEqual([2, 1]);
  expect(whereFor(square([0, 2]))).toEqual([2, 1]);
  expect(whereFor(square(['0', 2]))).toBeUndefined();
  expect(whereFor({ features: [] })).toBeUndefined();
});
