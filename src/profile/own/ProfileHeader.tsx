import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import { Button } from '@libs/ui/UiKit';
import { Pressable, View } from 'react-native';

import type { ProfileData } from '@/profile/data/useProfileData';
import { fullName, HomeRegion, ProfileName } from '@/profile/parts/about';

interface Props extends Pick<ProfileData, 'avatarUrl' | 'firstName' | 'lastName' | 'homeRegion'> {
  onEditPress: () => void;
  onAvatarPress?: () => void;
}

export const ProfileHeader = ({
  avatarUrl,
  firstName,
  lastName,
  homeRegion,
  onEditPress,
  onAvatarPress,
}: Props) => (
  <View className="flex-row items-center gap-4">
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={avatarUrl ? 'View profile photo' : 'Add profile photo'}
      className="rounded-full active:opacity-80"
      onPress={onAvatarPress ?? onEditPress}
    >
      <AvatarDisplay avatarUrl={avatarUrl} firstName={firstName} lastName={lastName} />
    </Pressable>
    <View className="flex-1 items-start gap-1">
      <ProfileName name={fullName({ firstName, lastName })} />
      <HomeRegion value={homeRegion} />
      <Button
        variant="subtle-01"
        size="small"
        className="mt-1"
        accessibilityLabel="Edit profile"
        onPress={onEditPress}
      >
        <Button.Text>Edit profile</Button.Text>
      </Button>
    </View>
  </View>
);
