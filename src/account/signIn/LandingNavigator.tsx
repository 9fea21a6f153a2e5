import { createStack } from '@libs/ui/navigation/createStack';

import type { AuthScreens } from './authScreens';
import { Login } from './Login';
import { ResetPassword } from './ResetPassword';
import { Signup } from './Signup';

const Stack = createStack<AuthScreens>();

/** What somebody sees who isn't signed in. The root stack has nothing beneath it that a back button could reach. */
export const LandingNavigator = () => (
  <Stack.Navigator initialRouteName="Signup" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Login" component={Login} />
    <Stack.Screen name="Signup" component={Signup} />
    <Stack.Screen name="ResetPassword" component={ResetPassword} />
  </Stack.Navigator>
);
