import { settings } from '@libs/settings';
import type { ReactNode } from 'react';
import { ScopedTheme, ScopedVariables } from 'uniwind';

import { QMThemeProvider, TandrelThemeProvider } from './ThemeManager';
import {
  type Brand,
  qmDarkColorVariables,
  qmLightColorVariables,
  type Scheme,
  tdDarkColorVariables,
  tdLightColorVariables,
} from './tokens';
import { ScopedBrand, useBrand } from './useTheme';

const variables = {
  QM: { light: qmLightColorVariables, dark: qmDarkColorVariables },
  TD: { light: tdLightColorVariables, dark: tdDarkColorVariables },
};

interface Props {
  scheme: Scheme;
  /** Only for another brand than the one around it: each view in it then takes three times as long to draw. */
  brand?: Brand;
  children: ReactNode;
}

/** Shows its content in one look, whatever the user chose. */
export const ThemeScope = ({ scheme, brand, children }: Props) => {
  const around = useBrand();
  const shown = brand ?? around;
  const StyledProvider = shown === 'TD' ? TandrelThemeProvider : QMThemeProvider;
  const content = <StyledProvider themeType={scheme}>{children}</StyledProvider>;
  return (
    <ScopedTheme theme={scheme}>
      {shown === around && shown === settings.brand.short ? (
        content
      ) : (
        <ScopedBrand value={shown}>
          <ScopedVariables variables={variables[shown][scheme]}>{content}</ScopedVariables>
        </ScopedBrand>
      )}
    </ScopedTheme>
  );
};
