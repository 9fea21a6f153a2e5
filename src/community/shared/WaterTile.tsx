import { MaterialCommunityIcon, type MaterialCommunityIconName } from '@libs/ui/icons';
import { View } from 'react-native';

export const getWaterIcon = (waterType: string): MaterialCommunityIconName => {
  if (waterType.includes('WHITEWATER')) return 'kayaking';
  if (waterType.includes('OCEAN')) return 'sail-boat';
  return /LAKE|STILL_WATER/.test(waterType) ? 'water' : 'waves';
};

/** Stands before a water's name. It is light in both schemes. */
export const WaterTile = ({ waterType = '' }: { waterType?: string }) => (
  <View
    className="size-4 items-center justify-center border"
    style={{ backgroundColor: '#7EE5E7', borderColor: 'rgba(6,52,70,0.8)', borderRadius: 4.36 }}
  >
    <MaterialCommunityIcon name={getWaterIcon(waterType)} size={10} color="#063446" />
  </View>
);
