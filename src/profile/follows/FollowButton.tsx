import { Button } from '@libs/ui/Button';

import { useFollowUser } from './useFollowUser';

interface Props {
  targetUuid: string;
  /** For screen readers. */
  targetName?: string;
}

export const FollowButton = ({ targetUuid, targetName = 'user' }: Props) => {
  const { isFollowing, isToggling, toggleFollow } = useFollowUser(targetUuid);
  return (
    <Button
      size="small"
      variant={isFollowing ? 'subtle-02' : 'primary-01'}
      accessibilityLabel={`${isFollowing ? 'Unfollow' : 'Follow'} ${targetName}`}
      disabled={isToggling}
      onPress={toggleFollow}
    >
      {isToggling ? (
        <Button.ActivityIndicator />
      ) : (
        <Button.Text>{isFollowing ? 'Following' : 'Follow'}</Button.Text>
      )}
    </Button>
  );
};
