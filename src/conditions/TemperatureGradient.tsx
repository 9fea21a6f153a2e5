import { useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg';

import { temperatureGradient } from './temperatureColors';

interface Props {
  /** In degrees Fahrenheit. */
  low?: number;
  high?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** A bar from the colour of a low temperature to that of a high one. */
export const TemperatureGradient = ({ low = -30, high = 120, height = 4, style }: Props) => {
  const id = useId();
  return (
    <View aria-hidden style={[{ height }, style]}>
      <Svg width="100%" height={height}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
            {temperatureGradient(low, high, 20).map(({ offset, color }) => (
              <Stop key={offset} offset={offset} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Rect width="100%" height={height} rx={height / 2} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
};
