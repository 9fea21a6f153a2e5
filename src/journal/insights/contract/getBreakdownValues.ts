import { convertOuncesToPounds } from '@libs/common/format/conversions';
import { formatShortLength, formatWeight, type UnitSystem } from '@libs/common/format/measures';
import { getEstimatedLength, toFiniteNumber } from '@libs/common/format/numbers';

import { timeOf } from '@/journal/model/catchDates';
import { type Catch, formatCatchName } from '@/journal/model/catches';

const weightText = (weight: unknown, system: UnitSystem) => {
  const ounces = toFiniteNumber(weight);
  if (!ounces) return '';
  if (system === 'metric') return formatWeight(ounces, system).formatted;
  const { lb, oz } = convertOuncesToPounds(ounces);
  if (lb > 0) return `${lb} lb ${oz} oz`;
  return oz > 0 ? `${oz} oz` : '';
};

/** The texts of a catch's row. */
export const getBreakdownValues = (fish: Catch, system: UnitSystem = 'imperial') => {
  const length = toFiniteNumber(fish.measuredLength) || getEstimatedLength(fish);
  const weight = weightText(fish.weight, system) || weightText(fish.estimatedWeight, system);
  return {
    catchName: formatCatchName(fish),
    date:
      timeOf(fish)?.toLocaleString(undefined, {
        month: 'long',
        day: 'numeric',
        hour: 'numeric',
        minute: 'numeric',
      }) ?? '',
    lengthAndWidth: [length > 0 && formatShortLength(length, system).formatted, weight]
      .filter(Boolean)
      .join(' / '),
  };
};
