import { getRegionLabel } from '@libs/common/records/homeRegions';
import type { PaddlerFragment } from '@libs/data-access/generated/graphql';
import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

import { fullName } from '@/profile/parts/about';

export type Paddler = Pick<PaddlerFragment, 'uuid'> & Partial<PaddlerFragment>;

export const paddlerName = (paddler: Partial<Paddler>) => fullName(paddler) || paddler.userName || 'Paddler';

/** What the public profile can show before it has loaded. */
export const profileLinkOf = (paddler: Paddler) => ({
  uuid: paddler.uuid,
  prefetchedName: paddlerName(paddler),
  prefetchedAvatarUrl: paddler.avatarUrl ?? undefined,
});

interface Props {
  paddler: Paddler;
  /** Under the name; the home region unless it is given. */
  detail?: string;
  /** Beside the row, with a press of its own: a `FollowButton`, for one. */
  right?: ReactNode;
  onPress: () => void;
}

/** Somebody in a list of people. */
export const PaddlerRow = ({
  paddler,
  detail = getRegionLabel(paddler.homeRegion ?? ''),
  right,
  onPress,
}: Props) => (
  <View className="flex-row items-center gap-3 px-4">
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`View ${paddlerName(paddler)}'s profile`}
      className="flex-1 flex-row items-center gap-3 py-2.5 active:opacity-70"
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
        {!!detail && <Text className="font-secondary text-14 text-text-neutral-03">{detail}</Text>}
      </View>
    </Pressable>
    {right}
  </View>
);
