import { kmToMi } from '@libs/common/format/conversions';

const all = { label: 'All', value: undefined };

/** How far around a place to look. The values are miles. */
export const radiusChoices = (isMetric: boolean): { label: string; value: number | undefined }[] =>
  isMetric
    ? [all, ...[40, 80, 160, 320].map((km) => ({ label: `${km}km`, value: kmToMi(km) }))]
    : [all, ...[25, 50, 100, 200].map((miles) => ({ label: `${miles}mi`, value: miles }))];
