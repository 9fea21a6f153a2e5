import { navigate } from '@libs/common/app/navigationRef';
import { Button, FAB, FontAwesome, NavigationText } from '@libs/ui/UiKit';
import { type ReactNode, useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { pickGaugeOnMap } from '@/myWaters/model/myWatersRoutes';
import { useGroupedWaters, useWaterReorder } from '@/myWaters/useGroupedWaters';
import { useHeaderRight } from '@/myWaters/useHeaderRight';
import { WaterList } from '@/myWaters/WaterList';

import { WaterGroupCard } from './WaterGroupCard';

const Chip = ({ children }: { children: ReactNode }) => (
  <View className="min-h-8 justify-center rounded-full border border-border-neutral-03 px-3">
    <Text className="font-primary-500 text-14 text-text-neutral-02">{children}</Text>
  </View>
);

/** The experiment tries only their look: these chips filter nothing, and take no presses. */
const FilterChipBar = () => (
  <ScrollView
    tabIndex={0}
    horizontal
    showsHorizontalScrollIndicator={false}
    style={{ flexGrow: 0 }}
    contentContainerStyle={{ gap: 8, paddingHorizontal: 16, paddingVertical: 12 }}
  >
    <Chip>
      <FontAwesome name="sliders" size={14} className="text-text-neutral-02" />
    </Chip>
    <Chip>Good today</Chip>
    <Chip>Near me</Chip>
  </ScrollView>
);

const EmptyState = () => (
  <View className="grow items-center justify-center gap-3 px-10">
    <FontAwesome name="water" size={40} className="text-text-brand-02" />
    <Text accessibilityRole="header" className="text-center font-primary-700 text-20 text-text-neutral-01">
      No saved waters yet
    </Text>
    <Text className="text-center font-secondary text-15 text-text-neutral-03">
      Add flow stations and weather points to track your favorite waters.
    </Text>
    <Button accessibilityLabel="Add a flow station from the map" className="mt-2" onPress={pickGaugeOnMap}>
      <Button.Text>Add from Map</Button.Text>
    </Button>
  </View>
);

/** One card for each water. */
export const MyWatersListScreen = () => {
  const waters = useGroupedWaters();
  const hasWaters = waters.groups.length > 0;
  const { onGroupDragEnd } = useWaterReorder(waters.groups);
  const [isEditing, setEditing] = useState(false);
  useHeaderRight(
    hasWaters && (
      <NavigationText
        text={isEditing ? 'Done' : 'Edit'}
        accessibilityLabel={isEditing ? 'Done editing' : 'Edit My Waters list'}
        onPress={() => setEditing(!isEditing)}
      />
    ),
  );
  return (
    <View className="flex-1">
      <WaterList
        waters={waters}
        isEditing={isEditing}
        onGroupDragEnd={onGroupDragEnd}
        header={<FilterChipBar />}
        empty={<EmptyState />}
        renderGroup={(group) => (
          <WaterGroupCard
            group={group}
            isEditing={isEditing}
            onItemPress={(item) => navigate('MyWatersDetails', { item })}
          />
        )}
      />
      {hasWaters && !isEditing && (
        <FAB
          accessibilityLabel="Add a flow station to My Waters"
          className="size-13 rounded-2xl"
          onPress={pickGaugeOnMap}
        />
      )}
    </View>
  );
};
