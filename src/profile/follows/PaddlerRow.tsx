import { paddlerName } from '@libs/common/format/texts';
import { getRegionLabel } from '@libs/common/records/homeRegions';
import type { PaddlerFragment } from '@libs/data-access/generated/graphql';
import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import { Pressable, Text, View } from 'react-native';

export type Paddler = Pick<PaddlerFragment, 'uuid'> & Partial<PaddlerFragment>;

/** Somebody whom the user follows. */
export const PaddlerRow = ({ paddler, onPress }: { paddler: Paddler; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`View ${paddlerName(paddler)}'s profile`}
    className="flex-row items-center gap-3 px-4 py-2.5 active:opacity-70"
    onPress={onPress}
  >
    <AvatarDisplay
      avatarUrl={paddler.avatarUrl}
      firstName={paddler.firstName}
      lastName={paddler.lastName}
      size={44}
    />
    <View className="flex-1 gap-0.5">
      <Text numberOfLines={1} className="font-secondary-600 text-16 text-text-neutral-01">
        {paddlerName(paddler)}
      </Text>
      {!!paddler.homeRegion && (
        <Text className="font-secondary text-14 text-text-neutral-03">
          {getRegionLabel(paddler.homeRegion)}
        </Text>
      )}
    </View>
  </Pressable>
);
