/*
 * Runs the parcel expression through MapLibre's style engine and compares its answers with
 * `isPublicParcel`, which applies the same rules in plain code. Each table row holds parcels that
 * both must judge alike, so a rule changed on one side alone fails here as soon as a listed parcel
 * depends on it.
 */
import { isPublicParcel, type ParcelProperties } from '@libs/common/records/parcels';
import { createExpression } from '@maplibre/maplibre-gl-style-spec';

import { getMapboxParcelExpression } from './parcelExpression';

const expression = createExpression(
  getMapboxParcelExpression({
    publicReturnValue: 'public',
    privateReturnValue: 'private',
    unknownReturnValue: 'unknown',
  }),
);
/**
 * The zoom is needed to evaluate any expression, but no parcel rule reads it.
 */
const classify = (properties: ParcelProperties) => {
  if (expression.result === 'error') throw expression.value[0]!;
  return expression.value.evaluate({ zoom: 12 }, { type: 'Polygon', properties: { ...properties } });
};

// Many cases stand on a limit: ownership counts as public from 4000 to 5100 inclusive, activity
// strictly between 7000 and 8000. Others test precedence: 'ESTATE OF MN' is public through its
// ownership code 4200, and 'X RANCH' stays private because a given owner sets aside activity 7500.
test.each<[string, ParcelProperties[]]>([
  [
    'public',
    [
      { lbcs_ownership: 4000, owner: 'X RANCH' },
      { lbcs_ownership: 5100 },
      { lbcs_activity: 7001 },
      { lbcs_activity: 9500 },
      { lbcs_function: 9510 },
      { owner: 'STATE OF OHIO' },
      { owner: 'US' },
      { owner: 'ABC TOWNSHIP LLC' },
      { owner: 'ESTATE OF MN', lbcs_ownership: 4200 },
    ],
  ],
  [
    'private',
    [
      { lbcs_ownership: 3999, owner: 'USA' },
      { lbcs_ownership: 5101 },
      { lbcs_activity: 7000 },
      { lbcs_activity: 8000 },
      { lbcs_function: 9000 },
      { owner: 'ESTATE OF X' },
      { owner: 'US BANK' },
      { owner: 'MONROE TOWNSHIP FARMS LLC' },
      { owner: 'X RANCH', lbcs_activity: 7500 },
    ],
  ],
])('the map and the drawer agree on %s land', (expected, parcels) => {
  expect(parcels.map(classify)).toEqual(parcels.map(() => expected));
  expect(parcels.map(isPublicParcel)).toEqual(parcels.map(() => expected === 'public'));
});

// `ogc_fid` is read by no rule, so every branch is passed over and the last value remains.
test('land of which nothing is known has a value of its own', () => {
  expect(classify({ ogc_fid: 1 })).toBe('unknown');
});
