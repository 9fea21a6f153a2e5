import { readDate } from '@libs/common/format/dates';
import { FontAwesome } from '@libs/ui/icons';
import { Pressable, Text, View } from 'react-native';

import { type Hazard, readHazard } from '@/hazards/model/hazardRules';
import { HazardTile } from '@/hazards/parts';

const small = 'font-secondary-500 text-13 text-text-neutral-03';

export const HazardCard = ({ hazard, onPress }: { hazard: Hazard; onPress: (hazard: Hazard) => void }) => {
  const { type, color, label, waterBodyName, cleared, confirmCount } = readHazard(hazard);
  const history = [
    readDate(hazard.createdOn)?.toLocaleDateString(),
    cleared && 'Cleared',
    confirmCount > 0 && `Confirmed ${confirmCount}x`,
  ];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`View ${type ?? 'Unknown'} hazard on map`}
      onPress={() => onPress(hazard)}
      className="flex-row items-center gap-3 rounded-lg bg-background-neutral-02 p-3 active:opacity-70"
    >
      <HazardTile type={type} color={color} className="rounded-full" />
      <View className="flex-1 gap-0.5">
        <View className="flex-row flex-wrap items-center gap-x-2 gap-y-0.5">
          <Text numberOfLines={1} className="shrink font-primary-600 text-16 text-text-neutral-01">
            {type ?? 'Unknown'}
          </Text>
          {/* The colours of the ages are too faint for small text, so a dot carries them. */}
          <View
            className="flex-row items-center gap-1 rounded-full px-2 py-0.5"
            style={{ backgroundColor: `${color}1A` }}
          >
            <View className="size-1.5 rounded-full" style={{ backgroundColor: color }} />
            <Text className="font-secondary-600 text-12 text-text-neutral-01">{label}</Text>
          </View>
        </View>
        {waterBodyName && (
          <Text numberOfLines={1} className={small}>
            {waterBodyName}
          </Text>
        )}
        <Text numberOfLines={1} className={small}>
          {history.filter(Boolean).join(' · ')}
        </Text>
      </View>
      <FontAwesome name="chevron-right" size={14} className="text-icon-neutral-03" />
    </Pressable>
  );
};
