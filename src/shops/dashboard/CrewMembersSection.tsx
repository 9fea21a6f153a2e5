import { GlyphButton } from '@libs/ui/buttons/GlyphButton';
import { AvatarDisplay } from '@libs/ui/display/AvatarDisplay';
import { useState } from 'react';

import { getDisplayName } from '@/shops/model/formats';
import type { CrewMember } from '@/shops/model/records';
import { CrewStatusChip, ShopRoleChip } from '@/shops/parts/chips';
import { NoRows, Row, RowText, SectionActionRow } from '@/shops/parts/rows';
import { Section } from '@/shops/parts/Section';

import { CrewMemberActionsMenu } from './CrewMemberActionsMenu';

const MemberRow = ({ member, onOptions }: { member: CrewMember; onOptions?: () => void }) => {
  const { firstName, lastName, avatarUrl, userName } = member.user ?? {};
  const name = getDisplayName(firstName, lastName);
  const email = member.user?.email || member.inviteEmail;
  const hasName = !!(firstName?.trim() || lastName?.trim());
  return (
    <Row>
      <AvatarDisplay
        size={36}
        avatarUrl={avatarUrl}
        firstName={hasName ? firstName : email}
        lastName={lastName}
      />
      <RowText title={name} subtitle={email || (userName && `@${userName}`)}>
        <ShopRoleChip role={member.role} />
      </RowText>
      <CrewStatusChip variant={member.acceptedAt ? 'active' : 'pending'} />
      {onOptions && (
        <GlyphButton icon="ellipsis" accessibilityLabel={`Options for ${name}`} onPress={onOptions} />
      )}
    </Row>
  );
};

interface Props {
  crew: CrewMember[];
  isOwner: boolean;
  isCrewHidden: boolean;
  currentUserId?: string;
  onInvitePress: () => void;
  onRemove: (member: CrewMember) => void;
  onResendInvite: (crewMemberId: string) => void;
}

export const CrewMembersSection = ({ crew, isOwner, isCrewHidden, currentUserId, ...actions }: Props) => {
  const [chosen, choose] = useState<CrewMember>();
  const hasOptions = ({ role, user }: CrewMember) =>
    isOwner && role !== 'OWNER' && String(user?.id) !== currentUserId;
  return (
    <>
      <Section icon="users" title="Crew Members">
        {crew.map((member) => (
          <MemberRow
            key={member.id}
            member={member}
            onOptions={hasOptions(member) ? () => choose(member) : undefined}
          />
        ))}
        {!isOwner && crew.length === 0 && (
          <NoRows>{isCrewHidden ? 'Only owners can see crew members.' : 'No crew members yet.'}</NoRows>
        )}
        {isOwner && (
          <SectionActionRow
            label="Invite Crew Member"
            accessibilityLabel="Invite crew member"
            onPress={actions.onInvitePress}
          />
        )}
      </Section>
      {chosen && (
        <CrewMemberActionsMenu
          member={chosen}
          onClose={() => choose(undefined)}
          onRemove={() => actions.onRemove(chosen)}
          onResend={() => actions.onResendInvite(String(chosen.id))}
        />
      )}
    </>
  );
};
