import { formatDateAs } from '@libs/common/format/dates';
import { roundTo } from '@libs/common/format/numbers';
import { useUnits } from '@libs/common/units';
import { type ChartPoint, type IdealRange, SCRUB_LINGERS_MS } from '@libs/ui/charts';
import { cn } from '@libs/ui/cn';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Text, View } from 'react-native';

import { useNow } from '@/conditions';

import { formatReading, type GaugeMetric, type Readings } from './gaugeMetrics';
import { getFlowRangeStatus, spokenStatus } from './rangeStatus';

export interface Scrubbing {
  /** Shows a point of the chart in place of the latest reading; with nothing, that comes back after a moment. */
  scrub: (point?: ChartPoint) => void;
}

interface Props {
  ref: Ref<Scrubbing>;
  metric: GaugeMetric;
  readings?: Readings | null;
  /** In the user's units. */
  idealRange: IdealRange;
}

/** The large number over the chart. It holds the touched point itself, so that nothing else is drawn again. */
export const CurrentValue = ({ ref, metric, readings, idealRange }: Props) => {
  const now = useNow();
  const { raw, unit, age } = formatReading(metric, readings?.[metric], useUnits(), now);
  const [touched, setTouched] = useState<ChartPoint>();
  const wayBack = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(wayBack.current), []);
  useImperativeHandle(ref, () => ({
    scrub: (point) => {
      clearTimeout(wayBack.current);
      if (point) setTouched(point);
      else wayBack.current = setTimeout(() => setTouched(undefined), SCRUB_LINGERS_MS);
    },
  }));

  const value = touched?.value ?? (raw === null ? null : roundTo(raw, 1));
  const status = getFlowRangeStatus(value, ...idealRange);
  const text = value === null ? '--' : `${roundTo(value, 1)} ${unit}`;
  const isOutside = status === 'below' || status === 'above';
  return (
    <View testID="gaugeValue" className="shrink">
      <Text
        accessibilityRole="image"
        accessibilityLabel={text + spokenStatus[status]}
        className={cn('font-primary-700 text-32', isOutside ? 'text-text-danger-01' : 'text-text-success-01')}
      >
        {text}
      </Text>
      <Text className="min-h-5 font-secondary text-13 text-text-neutral-03">
        {touched ? formatDateAs(touched.date, 'eee, MMM d · h:mm a') : age}
      </Text>
    </View>
  );
};
