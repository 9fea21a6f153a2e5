import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { ExitQuestion } from '@libs/common/app/ExitQuestion';
import { navigationRef } from '@libs/common/app/navigationRef';
import { UnitSystemProvider } from '@libs/common/units/UnitSystemProvider';
import { InitializedApolloProvider, leaveClient } from '@libs/data-access/client/InitializedApolloProvider';
import { APOLLO_CACHE_PERSIST, AUTH_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { FileUploadQueueProvider } from '@libs/data-access/uploads';
import { DialogHost } from '@libs/platform/dialogs/DialogHost';
import { largeStore } from '@libs/platform/storage/largeStore';
import { settings } from '@libs/settings';
import { createStack } from '@libs/ui/navigation/createStack';
import { ThemeProvider } from '@libs/ui/theme/ThemeProvider';
import { ToastProvider } from '@libs/ui/toasts';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { useUser } from '@/account/model/UserContext';
import { UserProvider } from '@/account/UserProvider';
import { component, Compose } from '@/app/Compose';

import { sampleUser, tokenFor } from './backend';

interface Options {
  /** Of the first screen. */
  params?: object;
  /** The token of who is signed in; the sample user's unless given. */
  token?: string;
  /** Those of the feature, outermost first. */
  providers?: ComponentType<{ children: ReactNode }>[];
  /** Entries of the phone's key-value store. */
  stored?: Record<string, string>;
}

const Stack = createStack<Record<string, object | undefined>>();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const OnceSignedIn = ({ children }: PropsWithChildren) =>
  useUser().appUser && <View testID="signed in">{children}</View>;

/**
 * Draws screens as the app does, for a signed-in user, with the first one open: `renderScreens({ Journal })`. Call
 * `connectBackend` before it, and its `setOnline(false)` after it: signing in needs a signal.
 */
export const renderScreens = async (
  // oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own parameters
  screens: Record<string, ComponentType<any>>,
  { params, token = tokenFor(sampleUser()), providers = [], stored }: Options = {},
) => {
  localStorage.clear();
  leaveClient();
  await largeStore.removeItem(APOLLO_CACHE_PERSIST); // or the test before answers this one's queries
  for (const [key, value] of Object.entries({ [AUTH_KEY]: token, ...stored })) Storage.setItem(key, value);
  const outer = [UnitSystemProvider, FileUploadQueueProvider, ToastProvider, ...providers];
  const app = (
    <InitializedApolloProvider>
      <SafeAreaProvider initialMetrics={metrics}>
        <ThemeProvider themeName={settings.brand.theme}>
          <Compose
            components={outer.map((Provider) => component(Provider as ComponentType<PropsWithChildren>))}
          >
            <NavigationContainer ref={navigationRef}>
              <UserProvider>
                <BottomSheetModalProvider>
                  <OnceSignedIn>
                    <Stack.Navigator>
                      {Object.entries(screens).map(([name, Screen], index) => (
                        <Stack.Screen
                          key={name}
                          name={name}
                          component={Screen}
                          initialParams={index === 0 ? params : undefined}
                        />
                      ))}
                    </Stack.Navigator>
                  </OnceSignedIn>
                </BottomSheetModalProvider>
              </UserProvider>
            </NavigationContainer>
          </Compose>
          <ExitQuestion />
          <DialogHost />
        </ThemeProvider>
      </SafeAreaProvider>
    </InitializedApolloProvider>
  );
  let drawn = render(app);
  await screen.findByTestId('signed in');
  return {
    ...drawn,
    /** In a new window of the same process, as on Android after the user has swiped the app away. */
    drawAnew: async () => {
      drawn.unmount();
      drawn = render(app);
      await screen.findByTestId('signed in');
    },
  };
};

/** Like `navigate`, for a screen that only the test has, or has in another place than the app. */
export const openScreen = (name: string, params?: object) =>
  navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true }));
