import { choiceState } from '@libs/ui/choiceState';
import { cn } from '@libs/ui/cn';
import { MaterialCommunityIcon } from '@libs/ui/icons';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import type { WaypointType } from '@/waypoints/model/waypointTypes';

import { signOfType } from './signOfType';

const COLUMNS = 5;

interface Props {
  icons: WaypointType[];
  selectedIcon: WaypointType;
  onSelect: (type: WaypointType) => void;
}

const Cell = ({ name, isSelected, onPress }: { name: string; isSelected: boolean; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Select ${name} icon`}
    {...choiceState(isSelected)}
    onPress={onPress}
    className="w-1/5 items-center gap-1 active:opacity-70"
  >
    <View
      className={cn(
        'size-14 items-center justify-center rounded-full border-2',
        isSelected ? 'border-border-brand-01' : 'border-border-neutral-03',
      )}
    >
      <View
        className={cn(
          'size-11.5 items-center justify-center rounded-full',
          isSelected ? 'bg-background-accent-01' : 'bg-background-neutral-02',
        )}
      >
        <MaterialCommunityIcon
          name={signOfType(name)}
          size={26}
          className={isSelected ? 'text-text-on-accent-01' : 'text-text-neutral-01'}
        />
      </View>
    </View>
    <Text
      numberOfLines={2}
      className={cn(
        'text-center text-12',
        isSelected ? 'font-secondary-700 text-text-neutral-01' : 'font-secondary-500 text-text-neutral-03',
      )}
    >
      {name}
    </Text>
  </Pressable>
);

export const WaypointIconGrid = ({ icons, selectedIcon, onSelect }: Props) => {
  const [viewMore, setViewMore] = useState(false);
  return (
    <View>
      <View className="flex-row flex-wrap gap-y-3">
        {(viewMore ? icons : icons.slice(0, COLUMNS)).map((name) => (
          <Cell key={name} name={name} isSelected={name === selectedIcon} onPress={() => onSelect(name)} />
        ))}
      </View>
      {icons.length > COLUMNS && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={viewMore ? 'View fewer icons' : 'View more icons'}
          onPress={() => setViewMore(!viewMore)}
          className="min-h-11 flex-row items-center justify-center gap-2 active:opacity-70"
        >
          <Text className="font-primary-600 text-14 text-text-brand-02">
            {viewMore ? 'View Less' : 'View More Icons'}
          </Text>
          <Text className="text-12 text-text-brand-02">{viewMore ? '▲' : '▼'}</Text>
        </Pressable>
      )}
    </View>
  );
};
