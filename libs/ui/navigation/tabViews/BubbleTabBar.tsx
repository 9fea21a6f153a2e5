import { TabView, type TabViewProps } from './TabView';

/** Tabs in a pill. No screen shows it: drawers have `CollapsibleTabBar`. */
export const BubbleTabBar = ({ hasShadow = false, ...tabs }: TabViewProps & { hasShadow?: boolean }) => (
  <TabView
    {...tabs}
    frame={{ className: hasShadow ? 'bg-background-nav-01 p-2 shadow-md' : 'p-2' }}
    bar="rounded-full bg-background-tab-bar-01"
    indicator="inset-y-0 rounded-full bg-background-secondary-fab-text-01"
    indicatorWidths={[100, 49.5, 32.5, 22.5]}
    label={{ open: 'text-text-light-01', closed: 'text-text-neutral-03', fontSize: 13 }}
  />
);
