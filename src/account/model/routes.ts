import type { Nested } from '@libs/ui/navigation/routes';

export type AuthRoutes = { Login: undefined; Signup: undefined; ResetPassword: undefined };

declare global {
  interface AppRoutes extends AuthRoutes {
    Landing: Nested<AuthRoutes>;
    Survey: undefined;
    ProfileSetup: undefined;
  }
}
