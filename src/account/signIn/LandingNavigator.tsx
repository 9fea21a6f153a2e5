import { createStack } from '@libs/ui/navigation/createStack';

import type { AuthRoutes } from '@/account/model/routes';

import { Login } from './Login';
import { ResetPassword } from './ResetPassword';
import { Signup } from './Signup';

const Stack = createStack<AuthRoutes>();

/** What somebody sees who isn't signed in. The root stack has nothing beneath it that a back button could reach. */
export const LandingNavigator = () => (
  <Stack.Navigator initialRouteName="Signup" screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Login" component={Login} />
    <Stack.Screen name="Signup" component={Signup} />
    <Stack.Screen name="ResetPassword" component={ResetPassword} />
  </Stack.Navigator>
);
