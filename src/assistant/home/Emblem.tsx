import { useThemeColors } from '@libs/ui/theme/useTheme';
import Svg, { Path } from 'react-native-svg';

/** A speech bubble with a river in it, and a spark. */
export const Emblem = () => {
  const colors = useThemeColors();
  return (
    <Svg width={132} height={129} viewBox="0 0 132 129" aria-hidden>
      <Path
        d="M60 14a52 52 0 1 1-25 97.6L9 121l8-25.7A52 52 0 0 1 60 14z"
        fill={colors['background-accent-01']}
      />
      <Path
        d="M30 52q7.5-9 15 0t15 0 15 0 15 0M30 68q7.5-9 15 0t15 0 15 0 15 0M30 84q7.5-9 15 0t15 0 15 0"
        fill="none"
        stroke={colors['icon-accent-on-accent-01']}
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Path d="M115 0q2 15 17 17-15 2-17 17-2-15-17-17 15-2 17-17z" fill={colors['background-brand-01']} />
    </Svg>
  );
};
