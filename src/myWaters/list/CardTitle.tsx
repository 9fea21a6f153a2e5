import { cn } from '@libs/ui/cn';
import { Pressable, Text } from 'react-native';

import { isConditionPoint, type MyWatersItem, titleOfItem } from '@/myWaters/model/items';

export const CardTitle = ({ item, onPress }: { item: MyWatersItem; onPress?: () => void }) => {
  const title = titleOfItem(item);
  // A name that the user gave stands as they typed it.
  const isAgencys = !isConditionPoint(item) && title === item.flowSite?.name;
  return (
    <Pressable
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && `Edit ${title}`}
      disabled={!onPress}
      hitSlop={8}
      onPress={onPress}
      className="shrink grow active:opacity-70"
    >
      <Text
        numberOfLines={1}
        className={cn('font-primary-600 text-16 text-text-neutral-01', isAgencys && 'capitalize')}
      >
        {title}
      </Text>
      {isConditionPoint(item) && (
        <Text className="font-secondary text-12 text-text-neutral-03">12 hour forecast</Text>
      )}
    </Pressable>
  );
};
