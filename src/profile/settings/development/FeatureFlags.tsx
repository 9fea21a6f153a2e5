/*
 * Lists the variants that the experiment client holds, sorted by name, with a button that fetches
 * them again. The screen has three states: no client yet, a client without flags, and the list.
 * The flags aren't kept in React state but read from the client at each render, so what a fetch
 * brought in shows up with the next one.
 */
import { useAction } from '@libs/common/app/useAction';
import { useExperiment } from '@libs/data-access/experiments/ExperimentContext';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import type { Variant } from '@libs/platform/services/experiments';
import { RowCard } from '@libs/ui/display/RowCard';
import { Spinner } from '@libs/ui/display/Spinner';
import { Titled } from '@libs/ui/sections/Titled';
import { Button, FontAwesome, useThemeColors } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { Centered, Hint, Page } from '@/profile/parts/Page';

/**
 * Compares exact lower-case text. 'on' and 'true' count as enabled, 'off' and 'false' as disabled,
 * and anything else, such as the variant name 'treatment', gets the neutral info icon.
 */
const statusOf = (value: string) => {
  if (['on', 'true'].includes(value)) return { icon: 'circle-check', token: 'icon-success' } as const;
  if (['off', 'false'].includes(value)) return { icon: 'circle-xmark', token: 'icon-error' } as const;
  return { icon: 'circle-info', token: 'icon-warning' } as const;
};

/**
 * String(value) comes first because a variant may lack a value: undefined then reads 'undefined'
 * and falls to the info icon.
 */
const Flag = ({ name, value, payload }: Variant & { name: string }) => {
  const { icon, token } = statusOf(String(value));
  // Looked up as a plain color because the dot takes it through style, and the icon then gets the
  // very same one.
  const color = useThemeColors()[token];
  return (
    <View className="flex-row items-center gap-3 px-4 py-3">
      <View className="flex-1 gap-1">
        <Text className="font-secondary-700 text-16 text-text-neutral-01">{name}</Text>
        <View className="flex-row items-center gap-2">
          <View className="size-2 rounded-full" style={{ backgroundColor: color }} />
          <Hint>{String(value)}</Hint>
        </View>
        {!!payload && <Hint className="text-12">Payload: {JSON.stringify(payload)}</Hint>}
      </View>
      <FontAwesome name={icon} size={20} color={color} />
    </View>
  );
};

/** For staff: what the experiment service holds for them. */
export const FeatureFlags = () => {
  const experiment = useExperiment();
  const [refresh, isRefreshing] = useAction(async () => {
    try {
      // The buttons that call this are drawn only once the client exists, so the optional chaining
      // is there for the type.
      await experiment?.fetch();
      // Not awaited, so the action can finish while the alert is still open; the same goes for the
      // one after a failure.
      void showAlert('Success', 'Feature flags refreshed successfully');
    } catch (error) {
      // The reason goes to the console only, and the alert stays general.
      console.error('Error refreshing feature flags:', error);
      void showAlert('Error', 'Failed to refresh feature flags');
    }
  });
  // Must stay below the hooks, which have to run in the same order at every render, with or
  // without a client.
  if (!experiment)
    return (
      <Centered>
        <Spinner size="large" />
        <Hint>Loading experiment client...</Hint>
      </Centered>
    );

  // The entries are [name, variant] pairs, and only the names are compared. No result from all()
  // counts as no flags and leads to the empty state.
  const flags = Object.entries(experiment.all() ?? {}).toSorted(([one], [other]) => one.localeCompare(other));
  // Shared by the empty state and the list, which differ only in the wording. It is disabled
  // during a fetch, so a second press can't start another.
  const refreshButton = (text: string, busyText: string) => (
    <Button size="small" disabled={isRefreshing} onPress={refresh}>
      {isRefreshing ? (
        <Button.ActivityIndicator />
      ) : (
        <Button.Icon icon={(icon) => <FontAwesome {...icon} name="arrows-rotate" />} />
      )}
      <Button.Text>{isRefreshing ? busyText : text}</Button.Text>
    </Button>
  );
  // Offers the fetch here too, or there would be no way out of an empty list on this screen.
  if (flags.length === 0)
    return (
      <Centered>
        <FontAwesome name="flag" size={48} className="text-icon-neutral-03" />
        <Text className="font-primary-600 text-18 text-text-neutral-01">No feature flags available</Text>
        <Hint className="text-center">Feature flags may not be configured or fetched yet</Hint>
        {refreshButton('Fetch Flags', 'Fetching...')}
      </Centered>
    );
  return (
    <Page>
      <Titled title={`Feature Flags (${flags.length})`} action={refreshButton('Refresh', 'Refreshing...')}>
        <RowCard>
          {flags.map(([name, { value, payload }]) => (
            <Flag key={name} name={name} value={value} payload={payload} />
          ))}
        </RowCard>
      </Titled>
      <View className="gap-1 rounded-xl bg-background-neutral-02 p-4">
        <Text className="font-secondary-700 text-16 text-text-neutral-01">Feature Flag Status</Text>
        <Hint>
          These are all the feature flags currently available through Amplitude Experiment. Flags shown as
          "on" or "true" are enabled for your account. The status is updated when you log in or when the app
          fetches the latest configuration. Use the Refresh button above to fetch the latest flag values from
          Amplitude.
        </Hint>
      </View>
    </Page>
  );
};
