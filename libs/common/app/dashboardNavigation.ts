import { showAlert } from '@libs/platform/dialogs/dialogs';
import type { Destination, Nested, PlainRoute, Routes } from '@libs/ui/navigation/routes';

import { navigate, navigationRef } from './navigationRef';

/** What lies over the tabs, or over that screen in its tab, is closed. The tab's first screen stays beneath. */
export const openInTab = (tab: keyof TabScreens, [screen, params]: [string, object?], problem: string) => {
  // The callers see to it that tab, screen and parameters go together.
  const target = {
    screen: tab,
    params: { screen, params, pop: true, initial: false },
  } as Routes['Dashboard'];
  if (navigationRef.isReady()) navigate('Dashboard', target);
  else void showAlert('Error', problem);
};

/** Shows something on the main map, from any screen. `done` runs however it ends. */
export const navigateToDashboardMap = (params: Routes['Map'] = {}, done?: () => void) => {
  openInTab('MapNavigator', ['Map', params], 'Unable to navigate to map');
  done?.();
};

/** Opens the form for a comment on a water or a place, over the main map. */
export const navigateToDashboardComment = (place: Routes['Comments']) =>
  openInTab('MapNavigator', ['Comments', place], 'Unable to open the comment');

/** Opens a screen of the tab "Journal", from any screen. `done` runs however it ends. */
export const navigateToDashboardJournal = (
  target: Extract<Nested<TabScreens['Journal']>, { screen: string }>,
  done?: () => void,
) => {
  openInTab('Journal', [target.screen, target.params], 'Unable to open the journal');
  done?.();
};

/** Opens a screen of the tab "Community", over its feed. */
export const navigateToDashboardCommunity = (...destination: Destination<TabScreens['Community']>) =>
  openInTab('Community', destination, 'Unable to open the community');

/** Opens a list of the tab "You", over the profile. */
export const navigateToDashboardSaved = (screen: PlainRoute<TabScreens['Saved']>) =>
  openInTab('Saved', [screen], 'Unable to open the list');
