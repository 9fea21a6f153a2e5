import { useThemeColors } from '@libs/ui/theme/useTheme';
import { RefreshControl } from 'react-native';

import { type PullToRefreshProps, useRefreshing } from './useRefreshing';

/** For the `refreshControl` of a list or a scroll view. */
export const PullToRefresh = ({ onRefresh, ...props }: PullToRefreshProps) => (
  <RefreshControl {...props} {...useRefreshing(onRefresh)} tintColor={useThemeColors()['icon-neutral-03']} />
);
