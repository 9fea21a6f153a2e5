import { THEME_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { createContext, type ReactNode, useLayoutEffect, useMemo, useState } from 'react';
import { Uniwind } from 'uniwind';

import { ThemeManager } from './ThemeManager';
import type { Scheme } from './tokens';
import { useScheme } from './useTheme';

const choices = ['light', 'dark', 'system'] as const;
export type ThemeChoice = (typeof choices)[number];

interface ThemeContextValue {
  /** What the user chose. For what is shown, read `effectiveTheme`. */
  theme: ThemeChoice;
  effectiveTheme: Scheme;
  setTheme: (choice: ThemeChoice) => void;
}

export const ThemeContext = createContext<ThemeContextValue>({
  theme: 'light',
  effectiveTheme: 'light',
  setTheme: () => undefined,
});

const readChoice = (): ThemeChoice => {
  try {
    const stored = Storage.getItem(THEME_KEY);
    return choices.find((choice) => choice === stored) ?? 'system';
  } catch (error) {
    console.debug('Error loading theme from storage:', error);
    return 'system';
  }
};

const storeChoice = (choice: ThemeChoice) => {
  try {
    Storage.setItem(THEME_KEY, choice);
  } catch (error) {
    console.debug('Error storing theme:', error); // no room: the choice holds until the app is closed
  }
};

interface Props {
  /** The brand, as `ThemeManager` takes it. */
  themeName: string;
  children: ReactNode;
}

/** Keeps the user's choice of light, dark or system, and shows it. */
export const ThemeProvider = ({ themeName, children }: Props) => {
  const [theme, setTheme] = useState(readChoice);
  const shown = useScheme();
  const effectiveTheme = theme === 'system' ? shown : theme;

  // Before the first frame shows.
  useLayoutEffect(() => {
    // "system" as such, and not the phone's scheme of the moment: only then does the app follow the phone.
    Uniwind.setTheme(theme);
    storeChoice(theme);
  }, [theme]);

  const value = useMemo(() => ({ theme, effectiveTheme, setTheme }), [theme, effectiveTheme]);
  return (
    <ThemeContext value={value}>
      <ThemeManager appName={themeName} theme={effectiveTheme}>
        {children}
      </ThemeManager>
    </ThemeContext>
  );
};
