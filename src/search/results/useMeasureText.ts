import type { FormattedValue } from '@libs/common/format/measures';
import { prettyNumber } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';

import type { WaterSearchItem } from '@/search/model/records';

const pretty = ({ raw, unit }: FormattedValue) => `${prettyNumber(raw ?? 0)} ${unit}`;

/** How far away a result is, else how long it is; empty when neither is known. */
export const useMeasureText = ({ distance, length }: WaterSearchItem, write = pretty) => {
  const { formatDistance } = useUnits();
  if (typeof distance === 'number' && distance > 0) return `${write(formatDistance(distance))} away`;
  const miles = Number.parseFloat(String(length));
  return miles ? write(formatDistance(miles)) : '';
};
