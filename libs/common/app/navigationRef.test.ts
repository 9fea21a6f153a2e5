import type { StackNavigation } from '@libs/ui/navigation/routes';

import { navigateToDashboardCommunity, navigateToDashboardMap } from './dashboardNavigation';
import { navigate } from './navigationRef';

/** Never called: `tsc` fails when one of these lines begins to compile. */
const mistakes = (navigation: StackNavigation) => {
  // @ts-expect-error -- no such route
  navigate('GroupDetails', { groupUuid: 'g' });
  // @ts-expect-error -- it can't do without its group
  navigate('GroupDetail');
  // @ts-expect-error -- the parameter of another route
  navigation.replace('GroupDetail', { eventUuid: 'e' });
  // @ts-expect-error -- that screen is in another tab
  navigate('Dashboard', { screen: 'Saved', params: { screen: 'GroupsList' } });
  // @ts-expect-error -- and so is this one
  navigateToDashboardCommunity('RoutesList');
  // @ts-expect-error -- the map knows no such parameter
  navigateToDashboardMap({ selectedRiver: {} });
};
void mistakes;

test('before the first screen is there, a route is not opened and nothing throws', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => undefined);
  navigate('GroupDetail', { groupUuid: 'g' });
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('not ready'), 'GroupDetail', { groupUuid: 'g' });
});
