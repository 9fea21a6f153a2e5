import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useRef } from 'react';
import { ActivityIndicator } from 'react-native';

import { type PullToRefreshProps, useRefreshing } from './useRefreshing';

const PULL = 80;
const WHEEL_PULL = 300;
/** Turns of the wheel that lie closer together are one move. */
const WHEEL_PAUSE_MS = 300;

const isAtTop = (frame: HTMLElement) => (frame.lastElementChild?.scrollTop ?? 0) <= 0;

/** A browser's own control does nothing. This one hears a finger or the wheel pull down a list that is at its top. */
export const PullToRefresh = ({ onRefresh: refresh, children }: PullToRefreshProps) => {
  const { refreshing, onRefresh } = useRefreshing(refresh);
  const color = useThemeColors()['icon-neutral-03'];
  const touchedAt = useRef(Infinity);
  const wheel = useRef({ time: -Infinity, pulled: 0 });
  return (
    <div
      style={{ display: 'flex', flex: 1, flexDirection: 'column', minHeight: 0 }}
      onTouchStart={({ currentTarget, touches }) => {
        touchedAt.current = isAtTop(currentTarget) ? touches[0]!.clientY : Infinity;
      }}
      onTouchEnd={({ changedTouches }) => {
        if (changedTouches[0]!.clientY - touchedAt.current > PULL) onRefresh();
      }}
      onWheel={({ currentTarget, deltaY, timeStamp }) => {
        const before = timeStamp - wheel.current.time > WHEEL_PAUSE_MS ? 0 : wheel.current.pulled;
        // A move counts once, and not at all when it has only scrolled up to the top.
        const pulled = isAtTop(currentTarget) ? before - deltaY : -Infinity;
        wheel.current = { time: timeStamp, pulled: pulled > WHEEL_PULL ? -Infinity : pulled };
        if (pulled > WHEEL_PULL) onRefresh();
      }}
    >
      {refreshing && (
        <ActivityIndicator accessibilityLabel="Refreshing" color={color} style={{ padding: 12 }} />
      )}
      {children}
    </div>
  );
};
