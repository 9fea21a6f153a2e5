import { platformName } from '@libs/platform/device/platformName';
import { MarkerView as SdkMarker } from '@rnmapbox/maps';
import type { ComponentProps } from 'react';
import { View } from 'react-native';

const point = { width: 1, height: 1 };
const middle = { x: 0.5, y: 0.5 };

/**
 * iPhones keep every tap within a marker's frame from the map, whatever its `pointerEvents` say. One that takes no taps
 * therefore has a frame of one point there, and its content hangs over the edge.
 */
export const MarkerView = ({ children, ...props }: ComponentProps<typeof SdkMarker>) => {
  if (platformName !== 'ios' || props.pointerEvents !== 'none')
    return <SdkMarker {...props}>{children}</SdkMarker>;
  const { anchor = middle, ...rest } = props;
  return (
    <SdkMarker {...rest} style={point}>
      <View
        style={{ transform: [{ translateX: `${-100 * anchor.x}%` }, { translateY: `${-100 * anchor.y}%` }] }}
      >
        {children}
      </View>
    </SdkMarker>
  );
};
