import { FontAwesome } from '@libs/ui/icons';
import type { ComponentProps, ComponentType, ReactNode } from 'react';

import { ComingTab } from '@/app/navigation/ComingTab';
import { Map } from '@/map/screen';

export interface DashboardTab {
  name: string;
  label: string;
  icon: (props: { color: string }) => ReactNode;
  Component: ComponentType;
}

const icon =
  (name: ComponentProps<typeof FontAwesome>['name']): DashboardTab['icon'] =>
  ({ color }) => <FontAwesome name={name} color={color} size={20} />;

const MyWaters = () => (
  <ComingTab title="My Waters" text="The gauges and places you follow will be listed here." />
);
const Journal = () => <ComingTab title="Journal" text="Your days on the water will be kept here." />;
const Saved = () => <ComingTab title="You" text="Your profile and settings will be here." />;

export const dashboardTabs: DashboardTab[] = [
  { name: 'MapNavigator', label: 'Explore', icon: icon('map'), Component: Map },
  { name: 'MyWaters', label: 'MyWaters', icon: icon('water'), Component: MyWaters },
  { name: 'Journal', label: 'Journal', icon: icon('book'), Component: Journal },
  { name: 'Saved', label: 'You', icon: icon('user'), Component: Saved },
];
