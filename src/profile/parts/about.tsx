import { getRegionLabel } from '@libs/common/records/homeRegions';
import { PADDLE_TYPE_OPTIONS } from '@libs/common/records/paddleTypes';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { FontAwesome } from '@libs/ui/UiKit';
import { ScrollView, Text, View } from 'react-native';

import { Hint } from './Page';

// What both the own and the public profile tell about a paddler.

export const fullName = ({ firstName, lastName }: { firstName?: string | null; lastName?: string | null }) =>
  [firstName, lastName].filter(Boolean).join(' ');

export const ProfileName = ({ name }: { name?: string }) =>
  !!name && <Text className="max-w-full font-primary-600 text-24 text-text-neutral-01">{name}</Text>;

export const HomeRegion = ({ value }: { value?: string | null }) =>
  !!value && (
    <View className="flex-row items-center gap-1.5">
      <FontAwesome name="location-dot" className="text-12 text-icon-neutral-03" />
      <Hint className="shrink">{getRegionLabel(value)}</Hint>
    </View>
  );

export const ProfileBio = ({ bio, onEditPress }: { bio?: string | null; onEditPress?: () => void }) =>
  bio ? (
    // A label would be read in place of the text.
    <Text accessibilityHint="Bio" numberOfLines={3} className="font-secondary text-16 text-text-neutral-02">
      {bio}
    </Text>
  ) : (
    onEditPress && (
      <TextLink
        label="+ Add a bio"
        accessibilityLabel="Add a bio"
        onPress={onEditPress}
        className="self-start py-1"
      />
    )
  );

export const PaddleTypeChips = ({
  paddleTypes,
  onAddPress,
}: {
  paddleTypes: string[];
  onAddPress?: () => void;
}) =>
  paddleTypes.length > 0 ? (
    <ScrollView
      horizontal
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      className="-mx-4 grow-0"
      contentContainerClassName="gap-2 px-4"
    >
      {[...new Set(paddleTypes)].map((type) => (
        <View key={type} className="rounded-full bg-background-neutral-03 px-3 py-1.5">
          <Text className="font-secondary-500 text-14 text-text-neutral-01">
            {PADDLE_TYPE_OPTIONS.find(({ value }) => value === type)?.label ?? type}
          </Text>
        </View>
      ))}
    </ScrollView>
  ) : (
    onAddPress && (
      <TextLink
        label="+ Add paddling type"
        accessibilityLabel="Add paddling type"
        onPress={onAddPress}
        className="self-start py-1"
      />
    )
  );
