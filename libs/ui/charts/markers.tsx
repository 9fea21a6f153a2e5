import { View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

interface DotProps {
  touchX: SharedValue<number>;
  touchY: SharedValue<number>;
  color: string;
  outerRadius?: number;
  innerRadius?: number;
}

const disc = (radius: number) => ({ width: radius * 2, height: radius * 2, borderRadius: radius });

export const ActiveDot = ({ touchX, touchY, color, outerRadius = 5, innerRadius = 3 }: DotProps) => {
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: touchX.get() - outerRadius }, { translateY: touchY.get() - outerRadius }],
  }));
  return (
    <Animated.View pointerEvents="none" style={[{ position: 'absolute', top: 0, left: 0 }, place]}>
      <View style={[disc(outerRadius), { backgroundColor: color, opacity: 0.4 }]} />
      <View
        style={[
          disc(innerRadius),
          { position: 'absolute', margin: outerRadius - innerRadius, backgroundColor: color },
        ]}
      />
    </Animated.View>
  );
};

interface CrosshairProps {
  touchX: SharedValue<number>;
  yTop: number;
  yBottom: number;
  color?: string;
  strokeWidth?: number;
}

export const Crosshair = ({ touchX, yTop, yBottom, color = '#DBDBDB', strokeWidth = 2 }: CrosshairProps) => {
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: touchX.get() - strokeWidth / 2 }] }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        { position: 'absolute', top: yTop, left: 0, width: strokeWidth, height: yBottom - yTop },
        { backgroundColor: color },
        place,
      ]}
    />
  );
};
