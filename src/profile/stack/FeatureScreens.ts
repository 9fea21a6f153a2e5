import type { RouteName, ScreenProps } from '@libs/ui/navigation/routes';
import { type ComponentType, createContext } from 'react';

import type { OwnRoute } from '@/profile/model/routes';

import type { ProfileRoute } from './routeOptions';

/** Each is called when its route first opens, so that its module doesn't run at the start. */
export type Screens<Names extends RouteName> = {
  [Name in Names]: () => ComponentType<ScreenProps<Name>> | ComponentType;
};

export type FeatureScreens = Screens<Exclude<ProfileRoute, OwnRoute>>;

/** Filled by the app: most of these features import the profile, which therefore can't import them. */
export const FeatureScreensContext = createContext({} as FeatureScreens);
