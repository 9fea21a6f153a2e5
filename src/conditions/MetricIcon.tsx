import { FontAwesome } from '@libs/ui/icons';

import { ConditionIcon } from './ConditionIcon';
import { conditionMetrics, type MetricKey, type Surroundings } from './conditionMetrics';
import { PressureTrendIndicator } from './PressureTrendIndicator';
import { WindArrow } from './WindArrow';

const glyphs = { Precip: 'umbrella', Humidity: 'droplet', Visibility: 'eye' } as const;

interface Props extends Pick<Surroundings, 'now' | 'trend'> {
  metric: MetricKey;
}

/** Beside the large number. */
export const MetricIcon = ({ metric, now, trend }: Props) => {
  const { color } = conditionMetrics[metric];
  switch (metric) {
    case 'Temp':
      return <ConditionIcon weatherCode={now.weatherCode} />;
    case 'Wind':
      return <WindArrow from={now.windDirection} size={18} />;
    case 'Pressure':
      return (
        <>
          <FontAwesome name="gauge-high" size={18} color={color} />
          {trend && <PressureTrendIndicator status={trend} />}
        </>
      );
    default:
      return <FontAwesome name={glyphs[metric]} size={18} color={color} />;
  }
};
