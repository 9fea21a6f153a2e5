import { DRAWER_CONFIGS } from '@/map/state/drawerConfig';

import { drawerTable } from './drawerTable';

test('some feature brings the drawer of every kind', () => {
  expect(Object.keys(DRAWER_CONFIGS).filter((kind) => !(kind in drawerTable))).toEqual(['tracking']);
});
