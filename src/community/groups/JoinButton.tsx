import { tdAmpli } from '@libs/data-access/ampli';
import { LabelButton } from '@libs/ui/buttons/LabelButton';
import { useState } from 'react';

import { useNameGate } from '@/account';

import { useMembership } from './useMembership';

interface Props {
  groupUuid: string;
  /** At first; from then on the button knows by itself. */
  isJoined: boolean;
  groupName: string;
  onToggle?: (isJoined: boolean) => void;
}

export const JoinButton = ({ groupUuid, isJoined: wasJoined, groupName, onToggle }: Props) => {
  const [isJoined, setJoined] = useState(wasJoined);
  const { join, leave, isBusy } = useMembership(groupUuid);
  const { withName, nameGate } = useNameGate({
    subheaderText: 'Before you join,',
    submitText: 'Continue to join',
  });
  const toggled = () => {
    setJoined(!isJoined);
    tdAmpli.groupMembershipToggled({
      action: isJoined ? 'leave' : 'join',
      group_uuid: groupUuid,
      group_name: groupName,
    });
    onToggle?.(!isJoined);
  };
  return (
    <>
      <LabelButton
        size="small"
        variant={isJoined ? 'subtle-01' : 'primary-01'}
        label={isJoined ? 'Joined' : 'Join'}
        accessibilityLabel={`${isJoined ? 'Leave' : 'Join'} ${groupName || 'group'}`}
        loading={isBusy}
        className="px-5"
        onPress={() => (isJoined ? leave(toggled) : withName(() => join(toggled)))}
      />
      {nameGate}
    </>
  );
};
