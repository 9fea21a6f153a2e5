import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { AuthScreens } from './authScreens';
import { Login } from './Login';
import { ResetPassword } from './ResetPassword';
import { Signup } from './Signup';

const Stack = createNativeStackNavigator<AuthScreens>();

/** What somebody sees who isn't signed in. The root stack has nothing beneath it that a back button could reach. */
export const LandingNavigator = () => (
  <Stack.Navigator initialRouteName="Signup" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Login" component={Login} />
    <Stack.Screen name="Signup" component={Signup} />
    <Stack.Screen name="ResetPassword" component={ResetPassword} />
  </Stack.Navigator>
);
