import type { IconKind } from '@/map/layers/iconModel/mapIconModel';
import { type Expression, has } from '@/map/state/layerKit/expressions';

/** The types of places as their tiles name them, each with its kind in the icon model and its picture. */
const places = {
  'Access Point': ['accessPoint', 'qmLightFishingAccess'],
  'Boat Ramp': ['boatRamp', 'qmLightBoatRamp'],
  'Camp Site': ['campSite', 'qmLightCampground'],
  Accessibility: ['accessibility', 'qmLightHandicap'],
  Bridge: ['bridge', 'qmLightBridge'],
  'Conservation Site': ['conservationSite', 'qmLightConservationSite'],
  Dam: ['dam', 'qmLightDam'],
  'Fishing Lodge': ['fishingLodge', 'qmLightLodging'],
  'Fly Shop': ['flyShop', 'qmLightShop'],
  'Gear Shop': ['gearShop', 'qmLightShop'],
  Hazard: ['hazard', 'qmLightHazard'],
  Hotel: ['hotel', 'qmLightLodging'],
  Parking: ['parking', 'qmLightParking'],
  Restroom: ['restroom', 'qmLightRestroom'],
  Waterfall: ['waterfall', 'qmLightWaterfall'],
  Miscellaneous: ['miscellaneous', 'qmLightMiscellaneous'],
} as const satisfies Record<string, [IconKind, string]>;

export const typeToIconId = Object.fromEntries(
  Object.entries(places).map(([type, [kind]]) => [type, kind]),
) as Record<keyof typeof places, (typeof places)[keyof typeof places][0]>;

export const typeName: Expression = ['get', 'pointOfInterestTypeName'];

/** The places that people look for by name. */
export const poiName: Expression = [
  'match',
  typeName,
  ['Access Point', 'Boat Ramp', 'Camp Site'],
  ['get', 'name'],
  '',
];

/** For places abroad, whose rapids and gauges stand among them. */
export const poiIcon: Expression = [
  'match',
  typeName,
  ...Object.entries(places).flatMap(([type, [, picture]]) => [type, picture]),
  'Rapids',
  'qmLightRapids',
  'Flow Site',
  'qmLightFlowStation',
  'qmLightMiscellaneous',
];

const ACCESS_POINT_ID = 3;
export const usPoiIcon: Expression = [
  'case',
  has('pointOfInterestTypeId', ACCESS_POINT_ID),
  'tdAccessPoint',
  poiIcon,
];

/** How hard a rapid is can be seen from its picture. */
export const rapidIcon: Expression = [
  'match',
  ['get', 'rapidClass'],
  'Class I',
  'qmLightRapidClassI',
  'Class II',
  'qmLightRapidClassII',
  'Class III',
  'qmLightRapidClassIII',
  'Class IV',
  'qmLightRapidClassIV',
  ['Class V', 'Class VI'],
  'qmLightRapidClassV',
  'qmLightRapids',
];
