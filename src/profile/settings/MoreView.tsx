/*
 * Draws the profile's page of settings: account rows, guided tours, preferences, the clearing of
 * stored data, support links and, for staff emails, development tools. MoreView composes the page
 * and hands logout on to Support, while Preferences and Support call the hooks they need
 * themselves. A row either opens a screen by name through useOpen, calls a helper, holds a switch
 * or just shows a value. The rows that clear data share one useClearData: they call its askToClear
 * with a kind, and its confirmation is drawn once at the end of the page.
 */
import { useImportFile } from '@libs/common/app/useImportFile';
import { useUnitSystem } from '@libs/common/units/UnitSystemProvider';
import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { SHOW_AD_PLACEMENTS, TEMP_CURRENT_THEME } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { appVersion, buildNumber } from '@libs/platform/device/device';
import { openInAppBrowser } from '@libs/platform/links/inAppBrowser';
import { settings } from '@libs/settings';
import { writeToSupport } from '@libs/ui/buttons/writeToSupport';
import { PlatformSwitch } from '@libs/ui/inputs/toggle/PlatformSwitch';
import { Titled } from '@libs/ui/sections/Titled';
import { ThemeContext } from '@libs/ui/theme/ThemeProvider';
import { useContext } from 'react';
import { Text } from 'react-native';

import { Page } from '@/profile/parts/Page';
import { useOpen } from '@/profile/stack/useOpen';

import { SettingsSection } from './SettingsSection';
import { SubmenuButton } from './SubmenuButton';
import { openWebPage, reviewApp, shareApp } from './support';
import { themeLabels } from './ThemeSelection';
import { TourCards } from './TourCards';
import { type ClearKind, useClearData } from './useClearData';
import { useStoredSwitch } from './useStoredSwitch';

/**
 * The theme row opens a screen of its own. The units row has a control and no onPress, so it is a
 * plain view in which only the switch reacts.
 */
const Preferences = () => {
  const open = useOpen();
  const { theme } = useContext(ThemeContext);
  // The switch maps two states: on is 'metric', off is 'imperial'. The text beside it comes from
  // the same value, so the two can't disagree.
  const { system, setSystem } = useUnitSystem();
  const chooseTheme = () => {
    // Has to come before the screen opens: ThemeSelection reads this key while it renders and puts
    // its check mark on the choice found there. Written later, the mark could be the one left by
    // an earlier visit.
    Storage.setItem(TEMP_CURRENT_THEME, theme);
    // A call with a screen's name only makes the press handler, and the second call runs it. Rows
    // with nothing else to do give the handler itself to onPress.
    open('Theme Selection')();
  };
  return (
    <SettingsSection title="Preferences">
      <SubmenuButton secondaryText={themeLabels[theme]} onPress={chooseTheme}>
        Theme
      </SubmenuButton>
      <SubmenuButton
        secondaryText={system === 'metric' ? 'Metric' : 'Imperial'}
        testID="units-toggle"
        control={
          <PlatformSwitch
            accessibilityLabel="Metric units"
            value={system === 'metric'}
            onValueChange={(isMetric) => setSystem(isMetric ? 'metric' : 'imperial')}
          />
        }
      >
        Units
      </SubmenuButton>
    </SettingsSection>
  );
};

/**
 * The row for deleting the account calls the useOpen hook inside the markup. That works because it
 * runs at every render; moved into an arrow function that runs on the press, it would break the
 * rules of hooks.
 */
const Support = ({ logout }: { logout: () => void }) => (
  <SettingsSection title="Support">
    <SubmenuButton onPress={shareApp}>Share with Friends</SubmenuButton>
    <SubmenuButton onPress={() => openInAppBrowser(settings.company.socialPage)}>
      Follow us on Instagram
    </SubmenuButton>
    <SubmenuButton onPress={() => void writeToSupport()}>Let's Chat</SubmenuButton>
    <SubmenuButton onPress={reviewApp}>Review the App</SubmenuButton>
    <SubmenuButton onPress={() => openWebPage('/privacy-policy')}>Privacy Policy</SubmenuButton>
    <SubmenuButton onPress={() => openWebPage('/terms-and-conditions')}>Terms of Service</SubmenuButton>
    <SubmenuButton onPress={useOpen()('Delete Account')}>Delete Account</SubmenuButton>
    <SubmenuButton accessibilityLabel="Log out" testID="PROFILE.LOGOUT_BUTTON" onPress={logout}>
      Logout
    </SubmenuButton>
  </SettingsSection>
);

interface Props {
  /**
   * Both may be missing. Without an email its row shows the label alone and the staff section is
   * left out; without a username the row can still be pressed.
   */
  userInfo: { username?: string | null; email?: string | null };
  /**
   * Runs straight from the press of the Logout row; this page asks no question first.
   */
  logout: () => void;
}

export const MoreView = ({ userInfo: { username, email }, logout }: Props) => {
  const open = useOpen();
  const importFile = useImportFile('more_tab');
  // A single pair for all the clearing rows. Keep confirmation in the page's markup, as askToClear
  // is only half of the exchange with the user.
  const { askToClear, confirmation } = useClearData();
  const showsTracking = useAmplitudeFeatureFlag('debug-route-tracking');
  // Called for everybody, though only staff see the switch: a hook can't sit inside the condition
  // below. The result is spread whole into PlatformSwitch.
  const adPlacements = useStoredSwitch(SHOW_AD_PLACEMENTS);
  // The leading @ makes endsWith compare the entire domain. Without it, a longer domain that
  // merely ends in the same letters would pass as well.
  const staff = `@${settings.company.staffDomain}`;
  // The press only asks; what gets cleared depends on kind alone, while label and action are just
  // text. The icon is hidden because no screen follows.
  const clearRow = (label: string, action: string, kind: ClearKind) => (
    <SubmenuButton
      secondaryText={action}
      secondaryTextColor="error"
      hideIcon
      onPress={() => askToClear(kind)}
    >
      {label}
    </SubmenuButton>
  );
  return (
    <Page className="gap-6">
      <SettingsSection title="My Account" testID="my-account-title">
        <SubmenuButton secondaryText={email}>Email</SubmenuButton>
        <SubmenuButton secondaryText={username} onPress={open('Change Username')}>
          Username
        </SubmenuButton>
        <SubmenuButton secondaryText="View all comments" hideIcon onPress={open('All My Comments')}>
          My Comments
        </SubmenuButton>
      </SettingsSection>
      <Titled title="Tooltips & Onboarding">
        <TourCards />
      </Titled>
      <Preferences />
      <SettingsSection title="Settings">
        {clearRow('Downloaded Maps', 'Clear Maps', 'clear_maps')}
        {clearRow('Recent Waters', 'Clear Recent Waters', 'clear_waters')}
        {clearRow('Geofences', 'Clear Geofences', 'clear_geofences')}
        {showsTracking && <SubmenuButton onPress={open('Debug Tracking')}>Debug Tracking</SubmenuButton>}
        <SubmenuButton hideIcon onPress={importFile}>
          Upload Geospatial File
        </SubmenuButton>
        <SubmenuButton secondaryText={appVersion}>App Version</SubmenuButton>
        <SubmenuButton secondaryText={buildNumber}>Build Number</SubmenuButton>
      </SettingsSection>
      <Support logout={logout} />
      {!!email?.endsWith(staff) && (
        <SettingsSection
          title={
            <>
              Development{' '}
              <Text className="font-secondary text-10">(only {staff} users see this section)</Text>
            </>
          }
        >
          <SubmenuButton secondaryText="View All Flags" onPress={open('Feature Flags')}>
            Feature Flags
          </SubmenuButton>
          <SubmenuButton secondaryText="View All Values" onPress={open('Local Storage Viewer')}>
            View Local Storage
          </SubmenuButton>
          <SubmenuButton
            control={<PlatformSwitch accessibilityLabel="Show Ad Placements" {...adPlacements} />}
          >
            Show Ad Placements
          </SubmenuButton>
          {clearRow('Clear Local Storage (Dev)', 'Clear All Storage', 'clear_all_storage')}
        </SettingsSection>
      )}
      {confirmation}
    </Page>
  );
};
