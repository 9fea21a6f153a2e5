import { showAlert } from '@libs/platform/dialogs/dialogs';

import { navigate, navigationRef } from './navigationRef';

/** What lies over the tabs, or over that screen in its tab, is closed. The tab's first screen stays beneath. */
const openInTab = (tab: string, screen: string, params: object | undefined, problem: string) => {
  if (navigationRef.isReady())
    navigate('Dashboard', { screen: tab, params: { screen, params, pop: true, initial: false } });
  else void showAlert('Error', problem);
};

/** Shows something on the main map, from any screen. `done` runs however it ends. */
export const navigateToDashboardMap = (params: object = {}, done?: () => void) => {
  openInTab('MapNavigator', 'Map', params, 'Unable to navigate to map');
  done?.();
};

/** Opens a screen of the tab "Journal", from any screen. `done` runs however it ends. */
export const navigateToDashboardJournal = (
  target: { screen: string; params?: object },
  done?: () => void,
) => {
  openInTab('Journal', target.screen, target.params, 'Unable to open the journal');
  done?.();
};

/** Opens a screen of the tab "Community", over its feed. */
export const navigateToDashboardCommunity = (screen: string, params: object) =>
  openInTab('Community', screen, params, 'Unable to open the community');

/** Opens a list of the tab "You", over the profile. */
export const navigateToDashboardSaved = (screen: string) =>
  openInTab('Saved', screen, undefined, 'Unable to open the list');
