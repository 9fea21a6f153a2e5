import { type MoreAction, MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';

import type { CrewMember } from '@/shops/model/records';

interface Props {
  member: CrewMember;
  onClose: () => void;
  onRemove: () => void;
  onResend: () => void;
}

export const CrewMemberActionsMenu = ({ member, onClose, onRemove, onResend }: Props) => {
  const isPending = !member.acceptedAt;
  const actions: MoreAction[] = [];
  if (isPending)
    actions.push({
      icon: 'paper-plane',
      title: 'Resend Invite',
      accessibilityLabel: 'Resend invite email',
      onPress: onResend,
    });
  // The server removes by user, so an invitation to an address without an account can't be taken back.
  if (member.user)
    actions.push({
      icon: 'trash',
      variant: 'danger',
      title: isPending ? 'Cancel Invitation' : 'Remove from Crew',
      accessibilityLabel: isPending ? 'Cancel invitation' : 'Remove from crew',
      onPress: onRemove,
    });
  return <MoreActionsSheet visible onClose={onClose} actions={actions} />;
};
