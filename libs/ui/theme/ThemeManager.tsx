import type { ReactNode } from 'react';
import { createContext, useContext } from 'react';

import { type StyledTheme, styledThemes } from './styled/StyledTheme';
import type { Scheme } from './tokens';

const StyledThemeContext = createContext<StyledTheme>(styledThemes.TD.light);

/** The style theme in scope: see `StyledTheme`. */
export const useStyledTheme = () => useContext(StyledThemeContext);

interface BrandProps {
  themeType: Scheme;
  children: ReactNode;
}

export const QMThemeProvider = ({ themeType, children }: BrandProps) => (
  <StyledThemeContext value={styledThemes.QM[themeType === 'light' ? 'light' : 'dark']}>
    {children}
  </StyledThemeContext>
);

export const TandrelThemeProvider = ({ themeType, children }: BrandProps) => (
  <StyledThemeContext value={styledThemes.TD[themeType === 'light' ? 'light' : 'dark']}>
    {children}
  </StyledThemeContext>
);

interface Props {
  /** "Tandrel" for the paddling brand; any other name gives the fishing brand. */
  appName?: string;
  theme: Scheme;
  children: ReactNode;
}

export const ThemeManager = ({ appName, theme, children }: Props) => {
  const Provider = appName === 'Tandrel' ? TandrelThemeProvider : QMThemeProvider;
  return <Provider themeType={theme}>{children}</Provider>;
};
