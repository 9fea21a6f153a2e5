import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { ShareEntityContext } from '@libs/ui/sheets/ShareEntityContext';
import { use, useState } from 'react';

import { InviteUsersModal } from '@/community/people/InviteUsersModal';

const names = { group: 'Group', event: 'Event' };

interface Props {
  kind: keyof typeof names;
  uuid: string;
  title: string;
  onInvite: (uuids: string[]) => Promise<unknown>;
  onOptions: () => void;
}

/** Invite, share and options, in the header of a group or an event. */
export const HeaderActions = ({ kind, uuid, title, onInvite, onOptions }: Props) => {
  const share = use(ShareEntityContext);
  const [isInviting, setInviting] = useState(false);
  return (
    <>
      <CircleButton
        icon="user-plus"
        accessibilityLabel="Invite people"
        hitSlop={6}
        onPress={() => setInviting(true)}
      />
      {share && (
        <CircleButton
          icon="arrow-up-from-bracket"
          accessibilityLabel={`Share ${kind}`}
          hitSlop={6}
          onPress={() => share({ deeplinkPath: `${kind}/${uuid}`, type: kind, title })}
        />
      )}
      <CircleButton
        icon="ellipsis-vertical"
        accessibilityLabel={`${names[kind]} options`}
        hitSlop={6}
        onPress={onOptions}
      />
      <InviteUsersModal
        visible={isInviting}
        title={`Invite to ${names[kind]}`}
        onInvite={onInvite}
        onClose={() => setInviting(false)}
      />
    </>
  );
};
