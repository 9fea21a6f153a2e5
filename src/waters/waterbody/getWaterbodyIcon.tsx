import { MaterialIcon } from '@libs/ui/icons';
import { normalize } from '@libs/ui/theme/normalize';

export const getWaterbodyIcon = (waterType: string, fill = '#0A0A0A') => (
  <MaterialIcon name={waterType.includes('RIVER') ? 'waves' : 'water'} size={normalize(12)} color={fill} />
);
