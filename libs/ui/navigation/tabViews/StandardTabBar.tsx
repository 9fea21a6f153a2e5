import { useThemeColors } from '@libs/ui/theme/useTheme';

import { TabView, type TabViewProps } from './TabView';

interface Props extends TabViewProps {
  fontSize?: number;
  hasShadow?: boolean;
  /** Behind the tabs, with the shadow. */
  backgroundColor?: string;
}

/** Tabs over a line. No screen shows it: drawers have `CollapsibleTabBar`. */
export const StandardTabBar = ({ fontSize = 13, hasShadow = false, backgroundColor, ...tabs }: Props) => {
  const colors = useThemeColors();
  return (
    <TabView
      {...tabs}
      scrolls
      frame={
        hasShadow
          ? {
              className: 'shadow-md',
              style: { backgroundColor: backgroundColor ?? colors['background-neutral-01'] },
            }
          : undefined
      }
      indicator="bottom-0 h-0.5 bg-background-brand-01"
      label={{ open: 'text-text-accent-01', closed: 'text-text-neutral-03', fontSize }}
    />
  );
};
