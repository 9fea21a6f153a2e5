import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Path, Svg } from 'react-native-svg';

import { weatherDrawings } from './weatherDrawings';

interface Props {
  /** The class that records keep, such as "wi wi-day-rain". What has no picture shows the sun. */
  icon: string | null | undefined;
  size?: number;
  color?: string;
}

export const WeatherIcon = ({ icon, size = 24, color }: Props) => {
  const accent = useThemeColors()['icon-accent-01'];
  const { shapes, lines } = weatherDrawings[icon ?? ''] ?? weatherDrawings['wi wi-day-sunny']!;
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color ?? accent}
      strokeWidth={1.6}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d={shapes} fill={color ?? accent} fillOpacity={0.25} />
      <Path d={lines} />
    </Svg>
  );
};
