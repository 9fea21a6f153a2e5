import { FontAwesome } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';
import { View } from 'react-native';

import { getHazardIcon } from '@/hazards/model/hazardRules';

interface Props {
  hazardType?: string;
  /** With six digits. */
  color: string;
  size?: number;
}

export const HazardMarkerIcon = ({ hazardType, color, size = 28 }: Props) => (
  <View
    className="items-center justify-center border-2"
    style={{
      width: normalize(size),
      height: normalize(size),
      borderRadius: normalize(6),
      borderColor: color,
      backgroundColor: `${color}33`,
      boxShadow: '0px 0px 2px #00000099',
    }}
  >
    <FontAwesome
      name={getHazardIcon(hazardType)}
      size={Math.round(size * 0.55)}
      color={color}
      style={{ textShadowColor: '#000000', textShadowOffset: { width: 0, height: 0 }, textShadowRadius: 2 }}
    />
  </View>
);
