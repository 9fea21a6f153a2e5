import { ToastProvider } from '@libs/ui/toasts';
import { act, renderHook, screen } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useBlankMapToast } from './useBlankMapToast';

const insets = { top: 0, right: 0, bottom: 0, left: 0 };
const wrapper = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={insets}>
    <ToastProvider>{children}</ToastProvider>
  </SafeAreaInsetsContext>
);
const told = () => screen.queryByText(/The map couldn't be loaded/);

test('a missing tile is not worth a word, a base map that fails is', () => {
  const { result, rerender } = renderHook((style) => useBlankMapToast(style, true), {
    wrapper,
    initialProps: { name: 'Satellite' },
  });
  act(result.current.onDidFinishLoadingStyle);
  act(result.current.onMapLoadingError);
  expect(told()).toBeNull();

  rerender({ name: 'Dark' });
  act(result.current.onMapLoadingError);
  expect(told()).not.toBeNull();
});
