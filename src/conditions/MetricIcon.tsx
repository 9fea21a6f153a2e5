import { FontAwesome, MaterialIcon } from '@libs/ui/icons';

import { ConditionIcon } from './ConditionIcon';
import { conditionMetrics, type MetricKey, type Surroundings } from './conditionMetrics';
import { windDirectionToRotationDegrees } from './forecastHours';
import { PressureTrendIndicator } from './PressureTrendIndicator';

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
    case 'Wind': {
      const turn = windDirectionToRotationDegrees(now.windDirection);
      return turn === null ? (
        <FontAwesome name="wind" size={18} color="#839E96" />
      ) : (
        <MaterialIcon
          name="navigation"
          size={18}
          color="#839E96"
          style={{ transform: [{ rotate: `${turn}deg` }] }}
        />
      );
    }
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
