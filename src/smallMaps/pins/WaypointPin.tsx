import { MaterialCommunityIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { waypointSign } from './waypointSigns';

const outline = 'M18 1.5a13 13 0 0 1 13 13c0 8-8.3 14.4-13 20-4.700-5.600-13-12-13-20a13 13 0 0 1 13-13z';

interface Props {
  type?: string | null;
  color?: string;
  /** Of the sign. */
  colorSecondary?: string;
  size?: number;
}

/** The pin of a type of waypoint. Its tip stands in the middle of the lower edge. */
export const WaypointPin = ({ type, color = '#06B6D4', colorSecondary = 'white', size = 36 }: Props) => {
  const side = normalize(size);
  return (
    <View style={{ width: side, height: side, alignItems: 'center' }}>
      <Svg width={side} height={side} viewBox="0 0 36 36" style={{ position: 'absolute' }}>
        <Path d={outline} fill={color} stroke={colorSecondary} strokeWidth={1.5} />
      </Svg>
      <MaterialCommunityIcon
        name={waypointSign(type)}
        size={side * 0.47}
        color={colorSecondary}
        style={{ marginTop: side * 0.17 }}
      />
    </View>
  );
};
