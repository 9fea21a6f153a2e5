import { useUnits } from '@libs/common/units';
import { FontAwesome } from '@libs/ui/icons';
import { ListDivider } from '@libs/ui/sheets/list/drawerListKit';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { Fragment } from 'react';
import { Text, View } from 'react-native';

import { DragHandle } from '@/myWaters/DragHandle';
import { idealsOf } from '@/myWaters/model/ideals';
import { isConditionPoint, keyOfItem, type MyWatersItem, type WaterGroup } from '@/myWaters/model/items';
import { statusOfReading } from '@/waters';

import { statusColors } from './FlowSparkline';
import { FlowStationRow, WeatherPointRow } from './rows';

/** Green when any gauge with an ideal flow is within it, red when none is. */
const GroupStatusDot = ({ items }: { items: readonly MyWatersItem[] }) => {
  const units = useUnits();
  const neutral = useThemeColors()['border-neutral-03'];
  const ranged = items
    .flatMap((item) => (isConditionPoint(item) ? [] : item))
    .filter((station) => idealsOf(station).flow.every((bound) => typeof bound === 'number'));
  const isGood = ranged.some(
    (station) =>
      statusOfReading('flow', station.flowSite?.flowData?.flow, idealsOf(station).flow, units) === 'good',
  );
  if (ranged.length === 0)
    return <View className="size-2.5 rounded-full" style={{ backgroundColor: neutral }} />;
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={isGood ? 'Ideal flow' : 'No ideal flow'}
      className="size-2.5 rounded-full"
      style={{ backgroundColor: isGood ? statusColors.good : statusColors.outside }}
    />
  );
};

interface Props {
  group: WaterGroup;
  /** Then it can be dragged, and its rows open nothing. */
  isEditing: boolean;
  onItemPress: (item: MyWatersItem) => void;
}

export const WaterGroupCard = ({ group: { waterName, items }, isEditing, onItemPress }: Props) => (
  <View className="px-4 pb-3">
    <View className="rounded-2xl bg-background-neutral-02 px-3">
      <View className="min-h-12 flex-row items-center gap-2">
        {isEditing && <DragHandle name={waterName} />}
        <FontAwesome name="water" className="text-text-brand-02" />
        <GroupStatusDot items={items} />
        <Text
          testID="waterName"
          accessibilityRole="header"
          numberOfLines={1}
          className="flex-1 font-primary-700 text-17 text-text-neutral-01"
        >
          {waterName}
        </Text>
      </View>
      {items.map((item) => {
        const onPress = isEditing ? undefined : () => onItemPress(item);
        return (
          <Fragment key={keyOfItem(item)}>
            <ListDivider />
            {isConditionPoint(item) ? (
              <WeatherPointRow condition={item} onPress={onPress} />
            ) : (
              <FlowStationRow station={item} onPress={onPress} />
            )}
          </Fragment>
        );
      })}
    </View>
  </View>
);
