import { TabView, type TabViewProps } from './TabView';

interface Props extends TabViewProps {
  fontSize?: number;
  onTabSwitch: (key: string) => void;
}

/** Tabs like those of a file folder. Only `WaypointDrawerReadContent` uses it, which no screen shows. */
export const TabbedTabBar = ({ fontSize = 14, ...tabs }: Props) => (
  <TabView
    {...tabs}
    scrolls
    bar="border-b border-border-neutral-01"
    // Over the bar's line, which ends at the open tab.
    indicator="top-0 -bottom-px rounded-t-lg border border-b-0 border-border-neutral-01 bg-background-neutral-02"
    label={{ open: 'text-text-neutral-02', closed: 'text-text-neutral-01', fontSize }}
    scene="bg-background-neutral-02"
  />
);
