import type { NativeStackScreenProps } from '@react-navigation/native-stack';

// oxlint-disable-next-line typescript/consistent-type-definitions -- the navigator takes no interface
export type AuthScreens = { Login: undefined; Signup: undefined; ResetPassword: undefined };

export type AuthScreenProps<Name extends keyof AuthScreens> = NativeStackScreenProps<AuthScreens, Name>;
