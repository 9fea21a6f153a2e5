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
  /** Another tab was pressed since. On phones this one may still glide until it is gone. */
  isLeft: (tab: string) => boolean;
}

/** The ways between the tabs of a `TabbedDrawer`, for what is inside it. */
export const TabNavigation = createContext<Navigation>({
  onSectionShown: () => undefined,
  openTab: () => undefined,
  isLeft: () => false,
});

export const useTabNavigation = () => useContext(TabNavigation);
