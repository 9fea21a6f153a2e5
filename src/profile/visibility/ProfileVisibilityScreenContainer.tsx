import { useWrite } from '@libs/common/app/useWrite';
import { ampli } from '@libs/data-access/ampli';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { RowCard } from '@libs/ui/display/RowCard';
import { Titled } from '@libs/ui/sections/Titled';
import { useTell } from '@libs/ui/toasts/useTell';
import { useEffect } from 'react';

import { TRY_AGAIN } from '@/profile/parts/failures';
import { Hint, Page } from '@/profile/parts/Page';
import { SwitchRow } from '@/profile/parts/SwitchRow';
import { useServerSwitches } from '@/profile/parts/useServerSwitches';

import {
  type ProfileVisibilitySettings,
  useProfileVisibility,
  type VisibilityField,
} from './useProfileVisibility';

const sections: Record<string, [field: VisibilityField, label: string, help: string][]> = {
  'Profile Info': [
    ['showBio', 'Bio', 'Show your bio on your public profile'],
    ['showHomeRegion', 'Home Region', 'Show where you paddle from'],
    ['showPaddleTypes', 'Paddle Types', 'Show your paddle activities'],
  ],
  Activity: [
    ['showWaters', 'Bookmarked Waters', 'Show your bookmarked waters'],
    ['showActivity', 'Recent Activity', 'Show your comments and routes'],
  ],
};

interface Props {
  visibility: ProfileVisibilitySettings;
  onToggle: (field: VisibilityField, value: boolean) => void;
}

const ProfileVisibilityScreenView = ({ visibility, onToggle }: Props) => (
  <Page>
    <Hint>Control what others can see on your profile. All items are private by default.</Hint>
    {Object.entries(sections).map(([title, rows]) => (
      <Titled key={title} title={title}>
        <RowCard>
          {rows.map(([field, label, help]) => (
            <SwitchRow
              key={field}
              label={label}
              help={help}
              accessibilityLabel={`Show ${label.toLowerCase()} on profile`}
              value={visibility[field]}
              onValueChange={(value) => onToggle(field, value)}
            />
          ))}
        </RowCard>
      </Titled>
    ))}
  </Page>
);

export const ProfileVisibilityScreenContainer = () => {
  const { visibility, pending, updateVisibility } = useProfileVisibility();
  const { write } = useWrite({ say: useTell(2000).problem });
  const [shown, toggle] = useServerSwitches(visibility, (field, value) =>
    write(() => updateVisibility({ [field]: value }), TRY_AGAIN),
  );
  useEffect(() => void ampli.profileVisibilityViewed(), []);
  // Switches that stood on off would promise a privacy that nobody has confirmed.
  if (pending)
    return (
      <Page>
        <LoadNotice {...pending} />
      </Page>
    );
  return (
    <ProfileVisibilityScreenView
      visibility={shown}
      onToggle={(field, value) => {
        toggle(field, value);
        ampli.profileVisibilityToggled({ field, new_value: value });
      }}
    />
  );
};
