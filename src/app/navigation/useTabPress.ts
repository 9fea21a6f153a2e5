import { holdsUnfinished } from '@libs/common/app/unfinished';
import { ampli, tdAmpli } from '@libs/data-access/ampli';
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { StackActions } from '@react-navigation/native';
import { useCallback, useContext } from 'react';

import { useMapStore } from '@/map/state/MapContext';
import { VudeReelsContext } from '@/reels/model/VudeReelsContext';

import type { TabRoutes } from './routes';

interface Tab {
  navigation: BottomTabNavigationProp<TabRoutes>;
  route: { key: string; name: keyof TabRoutes };
}

/** The tabs as analytics knows them. No brand has the last two. */
const shortNames: Record<keyof TabRoutes | 'Settings' | 'Profile', string> = {
  MapNavigator: 'explore',
  MyWaters: 'mywaters',
  Community: 'community',
  Journal: 'journal',
  Saved: 'saved',
  Settings: 'settings',
  Profile: 'profile',
};

/** These begin anew with each press, unless a form is unfinished there; the others keep what is open in them. */
const beginAnew: (keyof TabRoutes)[] = ['Saved', 'Journal', 'Community'];

/** Counts a press on a tab, and brings the tab to where it should open. */
export const useTabPress = () => {
  const map = useMapStore();
  const isDesigningReel = !!useContext(VudeReelsContext)?.currentStepKey;
  return useCallback(
    ({ navigation, route: { key, name } }: Tab) => ({
      tabPress: (press: { preventDefault: () => void }) => {
        if (isDesigningReel) {
          // A link may have led to another tab: the way back to the design stays open.
          if (name !== 'MapNavigator' || navigation.isFocused()) press.preventDefault();
          return;
        }
        const tab = shortNames[name];
        if (name === 'Community') tdAmpli.communityFeedTapped();
        map.getState().setTabSelected(tab);
        ampli.tabSelected({ tab });

        const screens = navigation.getState().routes.find((route) => route.key === key)?.state;
        const isOpen = navigation.isFocused();
        // A stack would go back to its first screen by itself when its tab is pressed again.
        if (isOpen) press.preventDefault();
        if (!beginAnew.includes(name) || !screens?.key || screens.routes.length < 2) return;
        // Who comes from another tab finds the form that they left.
        if (isOpen || !holdsUnfinished(screens))
          navigation.dispatch({ ...StackActions.popToTop(), target: screens.key });
      },
    }),
    [map, isDesigningReel],
  );
};
