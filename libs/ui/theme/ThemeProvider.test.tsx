import { THEME_KEY } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { act, renderHook } from '@testing-library/react';
import { useContext } from 'react';
import { Uniwind } from 'uniwind';

import { useStyledTheme } from './ThemeManager';
import { ThemeContext, ThemeProvider } from './ThemeProvider';
import { useThemeColors } from './useTheme';

const useLook = () => {
  const { theme, effectiveTheme, setTheme } = useContext(ThemeContext);
  const inks = [useThemeColors()['text-neutral-01'], useStyledTheme().colors.dark];
  return { setTheme, look: [theme, effectiveTheme, ...inks] };
};
const start = (stored?: string) => {
  if (stored === undefined) Storage.removeItem(THEME_KEY);
  else Storage.setItem(THEME_KEY, stored);
  return renderHook(useLook, {
    wrapper: ({ children }) => <ThemeProvider themeName="Tandrel">{children}</ThemeProvider>,
  }).result;
};
const light = ['light', '#0F0F33', '#0F0F33'];
const dark = ['dark', '#FFFFFF', '#FFF'];

test.each([
  ['dark', 'dark', dark],
  ['light', 'light', light],
  [undefined, 'system', light],
  ['Dark', 'system', light],
])('with %s stored it starts as %s', (stored, choice, look) => {
  expect(start(stored).current.look).toEqual([choice, ...look]);
  expect(Storage.getItem(THEME_KEY)).toBe(choice);
});

test('a choice shows everywhere at once and is kept; only "system" follows the phone', () => {
  const result = start('light');
  act(() => result.current.setTheme('dark'));
  expect(result.current.look).toEqual(['dark', ...dark]);
  expect(Storage.getItem(THEME_KEY)).toBe('dark');
  expect(Uniwind.hasAdaptiveThemes).toBe(false);

  act(() => result.current.setTheme('system'));
  expect(result.current.look).toEqual(['system', ...light]);
  expect(Storage.getItem(THEME_KEY)).toBe('system');
  expect(Uniwind.hasAdaptiveThemes).toBe(true);
});
