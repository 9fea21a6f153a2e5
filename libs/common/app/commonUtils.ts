/** The shared functions that screens use most, under one roof. They themselves import each from its own file. */
export { getGeometryAnyFormat as getInitialCoords } from '@libs/common/geo/readGeometry';
export { convertInchesToFeet, convertOuncesToPounds, sqKmToSqMi } from '@libs/common/format/conversions';
export {
  getEstimatedLength,
  isFiniteNumber,
  numberWithCommas,
  toFiniteNumber,
} from '@libs/common/format/numbers';
export {
  capitalize,
  formatCamelCaseToUserFriendly,
  isEmpty,
  nonEmpty,
  toPascalCase,
} from '@libs/common/format/texts';
export { checkVersion } from './checkVersion';
export { displayWeatherV2 } from './displayWeather';
export { handleUploadGeospatialFile } from './handleUploadGeospatialFile';
export { isIOS26OrLater } from '@libs/platform/device/isIOS26OrLater';
export { getConditionalLargeHeaderConfig } from './largeHeader';
