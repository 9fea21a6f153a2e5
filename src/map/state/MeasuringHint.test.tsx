import type { ApolloClient } from '@apollo/client';
import { DefaultToast, ToastContext, ToastProvider } from '@libs/ui/toasts';
import { act, renderHook, screen } from '@testing-library/react';
import { type ReactNode, useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { createMapStore } from './createMapStore';
import { MeasuringHint } from './MeasuringHint';

const insets = { top: 0, left: 0, right: 0, bottom: 0 };
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={insets}>
    <ToastProvider>{children}</ToastProvider>
  </SafeAreaInsetsContext>
);

test('a hint for a route goes with the route, but takes no other toast along', async () => {
  const toasts = renderHook(() => useContext(ToastContext), { wrapper }).result.current;
  const map = createMapStore({ client: {} as ApolloClient, showToast: toasts.showToast });
  const measure = () => {
    toasts.showToast(<MeasuringHint map={map}>Select a point</MeasuringHint>, 8000);
    map.getState().setMeasuring(true);
  };
  act(measure);
  expect(screen.getByText('Select a point')).toBeTruthy();
  act(() => map.getState().resetDrawers());
  await vi.waitFor(() => expect(screen.queryByText('Select a point')).toBeNull());

  act(measure);
  act(() => toasts.showToast(<DefaultToast>Saved</DefaultToast>));
  act(() => map.getState().resetDrawers());
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(screen.getByText('Saved')).toBeTruthy();
});
