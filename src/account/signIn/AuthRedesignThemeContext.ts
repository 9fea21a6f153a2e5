import { createContext, useContext } from 'react';

/** Whether the redesigned sign-up is around. */
export const AuthRedesignThemeContext = createContext(false);
export const useAuthRedesignTheme = () => useContext(AuthRedesignThemeContext);
