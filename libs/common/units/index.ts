/** All about units: the user's choice, the formatters and the conversions. */
export * from '@libs/common/format/conversions';
export * from '@libs/common/format/idealValues';
export * from '@libs/common/format/measures';
export { UnitSystemProvider, useUnitSystem } from './UnitSystemProvider';
export { useUnits } from './useUnits';
