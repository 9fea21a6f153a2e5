import { settings } from '@libs/settings';
import { createContext, useContext } from 'react';
import { useUniwind } from 'uniwind';

import { type Brand, type ColorTokenSet, type Scheme, sets } from './tokens';

/** Set inside a `ThemeScope` that shows another brand than the build's. */
export const ScopedBrand = createContext<Brand>(settings.brand.short);

export const useBrand = () => useContext(ScopedBrand);

/** The scheme that is shown, whatever the user chose. */
export const useScheme = () => useUniwind().theme as Scheme;

/** Every colour token by its name, for what takes no classes: charts, map layers, sheets. */
export const useThemeColors = (): ColorTokenSet => sets[useBrand()][useScheme()];

export const useColor = <Light, Dark = Light>(light: Light, dark: Dark) =>
  useScheme() === 'dark' ? dark : light;

export const useTheme = () => {
  const scheme = useScheme();
  return {
    selectThemeColor: <Color>(colors: Record<Scheme, Color>) => colors[scheme],
  };
};
