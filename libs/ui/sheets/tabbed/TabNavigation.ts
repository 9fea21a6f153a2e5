import { createContext, type ReactNode, useContext } from 'react';

export interface TabSection {
  tab: string;
  name: string;
}

interface Navigation {
  notice?: ReactNode;
  /** Where a tab is to scroll to once it shows. */
  section?: TabSection;
  onSectionShown: () => void;
  /** Does nothing for a tab that the drawer doesn't have. */
  openTab: (tab: string, section?: string) => void;
}

/** The ways between the tabs of a `TabbedDrawer`, for what is inside it. */
export const TabNavigation = createContext<Navigation>({
  onSectionShown: () => undefined,
  openTab: () => undefined,
});

export const useTabNavigation = () => useContext(TabNavigation);
