import { cn, normalize } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { defaultRiverLineColor, lineColorName } from '@/reels/model/reelChoices';

interface Props {
  color?: string | null;
  /** As in a list to choose from: larger, and with the swatch first. */
  isOption?: boolean;
}

/** The colour of a reel's rivers, by name and by a swatch. */
export const LineColor = ({ color, isOption = false }: Props) => {
  const side = normalize(isOption ? 12 : 10);
  const backgroundColor = color || defaultRiverLineColor;
  return (
    <View className={cn('items-center gap-2', isOption ? 'flex-row-reverse justify-end' : 'flex-row')}>
      <Text className={cn('font-secondary-500 text-text-neutral-01', isOption ? 'text-16' : 'text-14')}>
        {lineColorName(color)}
      </Text>
      <View style={{ width: side, height: side, borderRadius: normalize(4), backgroundColor }} />
    </View>
  );
};
