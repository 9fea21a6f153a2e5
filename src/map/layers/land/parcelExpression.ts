import { TOWNSHIP_OWNER_EXCEPTIONS } from '@libs/common/records/parcels';
import { PUBLIC_OWNER_KEYWORDS } from '@libs/common/records/publicOwnerKeywords';

import { anyOf, everyOf, type Expression, has } from '@/map/state/layerKit/expressions';

type Value = string | number | Expression;

interface Results {
  publicReturnValue: Value;
  privateReturnValue: Value;
  /** For parcels of which neither an owner nor a use is known. */
  unknownReturnValue: Value;
}

const not = (test: Expression): Expression => ['!', test];
const isGiven = (property: string): Expression => ['has', property];
const compare = (operator: '<' | '<=' | '>' | '>=', property: string, value: number) =>
  [operator, ['get', property], value] as unknown as Expression;
const ownerContains = (text: string): Expression => ['in', text, ['get', 'owner']];
const ownerIs = (name: string) => has('owner', name);

const isPublicOwner = anyOf([
  ...['DIST', 'USA', 'US'].map(ownerIs),
  everyOf([ownerContains('STATE OF'), not(ownerContains('ESTATE OF'))]),
  everyOf([ownerContains('TOWNSHIP'), not(anyOf(TOWNSHIP_OWNER_EXCEPTIONS.map(ownerIs)))]),
  ...PUBLIC_OWNER_KEYWORDS.map(ownerContains),
]);

/** The first property that a parcel has decides. Its owner's name says more than its use. */
const rules: [applies: Expression, isPublic: Expression][] = [
  [
    isGiven('lbcs_ownership'),
    everyOf([compare('>=', 'lbcs_ownership', 4000), compare('<=', 'lbcs_ownership', 5100)]),
  ],
  [
    everyOf([isGiven('lbcs_activity'), not(isGiven('owner'))]),
    anyOf([
      everyOf([compare('>', 'lbcs_activity', 7000), compare('<', 'lbcs_activity', 8000)]),
      has('lbcs_activity', 9500),
    ]),
  ],
  [
    everyOf([isGiven('lbcs_function'), not(isGiven('owner'))]),
    anyOf([9500, 9510, 9520].map((code) => has('lbcs_function', code))),
  ],
  [isGiven('owner'), isPublicOwner],
];

/** One of three values for each parcel: the same rules as `isPublicParcel`, for the map to work out. */
export const getMapboxParcelExpression = (results: Results): Expression => [
  'case',
  ...rules.flatMap(([applies, isPublic]): Expression[] => [
    applies,
    ['case', isPublic, results.publicReturnValue, results.privateReturnValue],
  ]),
  results.unknownReturnValue,
];
