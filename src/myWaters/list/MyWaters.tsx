import { navigate } from '@libs/common/app/navigationRef';
import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { cn } from '@libs/ui/cn';
import { MaterialIcon } from '@libs/ui/icons';
import { FAB } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Text, View } from 'react-native';

import { ContentCardFeedTypes, ContentCards } from '@/contentCards';
import { isConditionPoint, type MyWatersItem } from '@/myWaters/model/items';
import { pickGaugeOnMap } from '@/myWaters/model/myWatersRoutes';
import { useGroupedWaters, useWaterReorder } from '@/myWaters/useGroupedWaters';
import { useHeaderRight } from '@/myWaters/useHeaderRight';
import { WaterList } from '@/myWaters/WaterList';

import { MyWatersGroup } from './MyWatersGroup';
import { NoFollowedWaters } from './NoFollowedWaters';

const edit = (item: MyWatersItem) =>
  isConditionPoint(item)
    ? navigate('EditCondition', { uuid: item.uuid })
    : navigate('EditMyWaters', { id: item.flowSiteId });

/** The gauges and weather points that the user follows, by water and in their own order. */
export const MyWaters = () => {
  const waters = useGroupedWaters();
  const { groups } = waters;
  const { onGroupDragEnd, onItemDragEnd } = useWaterReorder(groups);
  const [isEditing, setEditing] = useState(false);
  useHeaderRight(
    groups.length > 0 && (
      // One button for both, which keeps the focus.
      <HeaderButton
        accessibilityLabel={isEditing ? 'Done' : 'Sort List'}
        onPress={() => setEditing(!isEditing)}
        className={cn('bg-transparent', isEditing && 'w-auto px-2')}
      >
        {isEditing ? (
          <Text className="font-primary-700 text-sm text-text-accent-02">Done</Text>
        ) : (
          <MaterialIcon name="edit" size={18} />
        )}
      </HeaderButton>
    ),
  );

  // Campaigns come after two of the user's own cards, where there are as many.
  const cardsAfter = groups.some(({ items }) => items.length > 1) ? 0 : Math.min(groups.length - 1, 1);
  return (
    <View className="flex-1">
      <WaterList
        waters={waters}
        isEditing={isEditing}
        onGroupDragEnd={onGroupDragEnd}
        header={<View className="h-2" />}
        empty={<NoFollowedWaters onAdd={pickGaugeOnMap} />}
        renderGroup={(group, index) => (
          <View className="bg-background-neutral-01">
            {index > 0 && <View className="mx-4 h-px bg-border-neutral-04" />}
            <MyWatersGroup
              group={group}
              reordering={isEditing}
              onDragEnd={(move) => onItemDragEnd(group, move)}
              onEdit={edit}
            />
            {!isEditing && index === cardsAfter && (
              <ContentCards feed={ContentCardFeedTypes.MyWatersList} className="pb-4" />
            )}
          </View>
        )}
      />
      {!isEditing && <FAB accessibilityLabel="Tap to add a flow station." onPress={pickGaugeOnMap} />}
    </View>
  );
};
