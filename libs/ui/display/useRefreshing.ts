import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';

export interface PullToRefreshProps extends Pick<RefreshControlProps, 'children' | 'style'> {
  /** The indicator turns until this has completed or failed. */
  onRefresh: () => Promise<unknown>;
}

export const useRefreshing = (refresh: () => Promise<unknown>) => {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = () => {
    if (refreshing) return;
    setRefreshing(true);
    refresh()
      .catch((error) => console.warn('Refreshing failed:', error))
      .finally(() => setRefreshing(false));
  };
  return { refreshing, onRefresh };
};
