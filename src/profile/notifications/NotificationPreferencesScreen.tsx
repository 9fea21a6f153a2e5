import { useMutation, useQuery } from '@apollo/client/react';
import {
  GET_NOTIFICATION_PREFERENCES,
  UPDATE_NOTIFICATION_PREFERENCES,
} from '@libs/data-access/operations/notifications';
import { failIfOffline } from '@libs/platform/network/failIfOffline';
import { RowCard } from '@libs/ui/display/RowCard';
import { useThemeColors } from '@libs/ui/theme/useTheme';

import { Hint, Page } from '@/profile/parts/Page';
import { SwitchRow } from '@/profile/parts/SwitchRow';
import { useServerSwitches } from '@/profile/parts/useServerSwitches';

const categories = [
  {
    key: 'hazards',
    label: 'Hazard Alerts',
    help: 'Get notified when hazards are reported on your saved waters.',
  },
  {
    key: 'comments',
    label: 'Comment Alerts',
    help: 'Get notified when someone comments on your saved waters.',
  },
] as const;

/** What was never switched off is on. */
const useNotificationPreferences = () => {
  const query = GET_NOTIFICATION_PREFERENCES;
  const stored = useQuery(query, { fetchPolicy: 'cache-and-network', nextFetchPolicy: 'cache-first' }).data
    ?.notificationPreferences;
  const [update] = useMutation(UPDATE_NOTIFICATION_PREFERENCES);
  return useServerSwitches(
    { hazards: stored?.hazards !== false, comments: stored?.comments !== false },
    (key, value) => {
      failIfOffline();
      return update({
        variables: { input: { [key]: value } },
        update: (cache) =>
          cache.updateQuery({ query }, (held) => ({
            notificationPreferences: { ...held?.notificationPreferences, [key]: value },
          })),
      });
    },
  );
};

export const NotificationPreferencesScreen = () => {
  const [preferences, toggle] = useNotificationPreferences();
  const colors = useThemeColors();
  return (
    <Page>
      <Hint>Choose which notifications you'd like to receive.</Hint>
      {categories.map(({ key, label, help }) => (
        <RowCard key={key}>
          <SwitchRow
            label={label}
            help={help}
            accessibilityLabel={`Toggle ${label}`}
            trackColor={{ false: colors['background-neutral-03'], true: colors['background-accent-01'] }}
            value={preferences[key]}
            onValueChange={(value) => toggle(key, value)}
          />
        </RowCard>
      ))}
      <Hint>More notification categories will be added as new features become available.</Hint>
    </Page>
  );
};
