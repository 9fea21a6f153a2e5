import { isIOS26OrLater } from '@libs/platform/device/isIOS26OrLater';
import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';
import { FontAwesome } from '@libs/ui/UiKit';
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useContext } from 'react';

import type { SettingsRoutes } from '@/profile/model/routes';
import { FeatureScreensContext } from '@/profile/stack/FeatureScreens';

import { ChangeUsernameContainer } from './ChangeUsernameContainer';
import { DeleteAccount } from './DeleteAccount';
import { DebugTracking } from './development/DebugTracking';
import { FeatureFlags } from './development/FeatureFlags';
import { LocalStorageViewer } from './development/LocalStorageViewer';
import { GillmarkMore } from './GillmarkMore';
import { MoreContainer } from './MoreContainer';
import { ChangeEmailContainer, ChangePasswordContainer } from './signInForms';
import { ThemeSelection } from './ThemeSelection';

const Stack = createStack<SettingsRoutes>();

const LeaveButton = () => {
  const navigation = useNavigation();
  return (
    <HeaderButton
      accessibilityLabel="Go back"
      hitSlop={8}
      className="bg-transparent"
      onPress={() => navigation.getParent()?.goBack()}
    >
      <FontAwesome
        name="chevron-left"
        className={isIOS26OrLater ? 'text-20 text-text-neutral-01' : 'mr-2 text-18 text-text-accent-01'}
      />
    </HeaderButton>
  );
};

const first = { title: 'Settings', headerBackVisible: false, headerLeft: () => <LeaveButton /> };

/** The settings. Several stacks hold it as one of their screens, and it knows none of them. */
export const MoreTabNavigator = () => {
  const { AllMyComments } = useContext(FeatureScreensContext);
  return (
    <Stack.Navigator initialRouteName="MoreScreen" screenOptions={useStackOptions()}>
      <Stack.Screen name="MoreScreen" getComponent={() => MoreContainer} options={first} />
      <Stack.Screen name="All My Comments" getComponent={AllMyComments as () => ComponentType} />
      <Stack.Screen name="Change Username" getComponent={() => ChangeUsernameContainer} />
      <Stack.Screen name="Change Email" getComponent={() => ChangeEmailContainer} />
      <Stack.Screen name="Change Password" getComponent={() => ChangePasswordContainer} />
      <Stack.Screen name="Delete Account" getComponent={() => DeleteAccount} />
      <Stack.Screen name="Gillmark" getComponent={() => GillmarkMore} options={{ title: '' }} />
      <Stack.Screen name="Theme Selection" getComponent={() => ThemeSelection} options={{ title: 'Theme' }} />
      <Stack.Screen name="Debug Tracking" getComponent={() => DebugTracking} />
      <Stack.Screen name="Local Storage Viewer" getComponent={() => LocalStorageViewer} />
      <Stack.Screen name="Feature Flags" getComponent={() => FeatureFlags} />
    </Stack.Navigator>
  );
};
