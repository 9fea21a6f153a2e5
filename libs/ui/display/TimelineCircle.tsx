import { isValidElement, type ReactElement } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

type Icon = string | ImageSourcePropType | ReactElement;

export interface TimelineCircleEvent {
  circleSize?: number;
  circleColor?: string;
  dotColor?: string;
  /** A text is an address. */
  icon?: Icon;
  iconDefault?: Icon;
}

export interface TimelineCircleLook {
  innerCircle?: 'none' | 'dot' | 'icon' | 'element';
  circleSize?: number;
  circleColor?: string;
  dotColor?: string;
  dotSize?: number;
  iconDefault?: Icon;
  iconStyle?: StyleProp<ImageStyle>;
  circleStyle?: StyleProp<ViewStyle>;
}

interface Props extends TimelineCircleLook {
  event: TimelineCircleEvent;
  lineWidth: number;
  /** The edge of the event's box that is the line. */
  side: 'start' | 'end';
}

const sourceOf = (icon: Exclude<Icon, ReactElement>) => (typeof icon === 'string' ? { uri: icon } : icon);

export const TimelineCircle = ({
  event,
  lineWidth,
  side,
  innerCircle = 'none',
  circleSize = 16,
  circleColor = '#007AFF',
  dotColor = 'white',
  dotSize,
  iconDefault,
  iconStyle,
  circleStyle,
}: Props) => {
  const size = event.circleSize ?? circleSize;
  const icon = event.icon ?? event.iconDefault ?? iconDefault;
  const dot = dotSize ?? size / 2;
  return (
    <View
      style={[
        {
          position: 'absolute',
          zIndex: 1,
          top: 0,
          // Places are counted from inside the border.
          [side]: -(size + lineWidth) / 2,
          width: size,
          height: size,
          borderRadius: size / 2,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: event.circleColor ?? circleColor,
        },
        circleStyle,
      ]}
    >
      {innerCircle === 'dot' && (
        <View
          style={{
            width: dot,
            height: dot,
            borderRadius: dot / 2,
            backgroundColor: event.dotColor ?? dotColor,
          }}
        />
      )}
      {innerCircle === 'icon' && icon && !isValidElement(icon) && (
        <Image
          source={sourceOf(icon as Exclude<Icon, ReactElement>)}
          style={[{ width: size, height: size }, iconStyle]}
        />
      )}
      {(innerCircle === 'icon' || innerCircle === 'element') && isValidElement(icon) && icon}
    </View>
  );
};
