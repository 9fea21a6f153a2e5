import { normalize } from '@libs/ui/theme/normalize';
import type { ColorTokenSet } from '@libs/ui/theme/tokens';
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';

/** For a tab called "Profile". No brand has one: the count stands on the page of the tab "You". */
export const unreadBadge = (unread: number, colors: ColorTokenSet): BottomTabNavigationOptions => ({
  tabBarBadge: unread > 99 ? '99+' : unread || undefined,
  tabBarBadgeStyle: {
    minWidth: normalize(18),
    minHeight: normalize(18),
    borderWidth: normalize(2),
    borderColor: colors['background-neutral-01'],
    borderRadius: normalize(9),
    backgroundColor: '#FF3B30',
    color: '#FFFFFF',
    fontSize: normalize(10),
    fontWeight: 'bold',
    lineHeight: normalize(14),
  },
});
