import { settings } from '@libs/settings';
import { IonIcon, type IonIconName } from '@libs/ui/icons';
import type { ComponentType, ReactNode } from 'react';

import { CatchJournalNavigator, JournalNavigator } from '@/journal';
import { MyWatersTabWrapper } from '@/myWaters';
import { ProfileNavigator } from '@/profile';

import { CommunityNavigator } from './CommunityNavigator';
import { MapNavigator } from './MapNavigator';

export interface DashboardTab {
  name: keyof TabScreens;
  label: string;
  /** Filled while the tab is open. */
  icon: (props: { color: string; size: number; focused: boolean }) => ReactNode;
  /** A tab's code runs when it is first opened. */
  getComponent: () => ComponentType;
}

const icon =
  (active: IonIconName, inactive: IonIconName): DashboardTab['icon'] =>
  ({ color, size, focused }) => <IonIcon name={focused ? active : inactive} color={color} size={size} />;

const journals = { trips: () => JournalNavigator, catches: () => CatchJournalNavigator };

/** In their order. "Community" is there for whom its flag is on. */
export const dashboardTabs: DashboardTab[] = [
  {
    name: 'MapNavigator',
    label: 'Explore',
    icon: icon('map', 'map-outline'),
    getComponent: () => MapNavigator,
  },
  {
    name: 'MyWaters',
    label: 'MyWaters',
    icon: icon('water', 'water'),
    getComponent: () => MyWatersTabWrapper,
  },
  {
    name: 'Community',
    label: 'Community',
    icon: icon('people', 'people-outline'),
    getComponent: () => CommunityNavigator,
  },
  {
    name: 'Journal',
    label: 'Journal',
    icon: icon('book', 'book-outline'),
    getComponent: journals[settings.brand.journal],
  },
  {
    name: 'Saved',
    label: 'You',
    icon: icon('person', 'person-outline'),
    getComponent: () => ProfileNavigator,
  },
];
