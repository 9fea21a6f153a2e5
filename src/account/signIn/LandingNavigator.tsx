import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import type { AuthScreens } from './authScreens';
import { Login } from './Login';
import { ResetPassword } from './ResetPassword';
import { Signup } from './Signup';

const Stack = createNativeStackNavigator<AuthScreens>();

/** What somebody sees who isn't signed in. Takes the navigation object of its own route in the root stack. */
export const LandingNavigator = ({ navigation }: { navigation: NavigationProp<ParamListBase> }) => {
  // Behind this route lies the app, which is only for users.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (event.data.action.type === 'GO_BACK') event.preventDefault();
      }),
    [navigation],
  );
  return (
    <Stack.Navigator initialRouteName="Signup" screenOptions={{ headerShown: false, headerBackTitle: '' }}>
      <Stack.Screen name="Login" component={Login} />
      <Stack.Screen name="Signup" component={Signup} />
      <Stack.Screen name="ResetPassword" component={ResetPassword} />
    </Stack.Navigator>
  );
};
