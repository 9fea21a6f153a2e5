import { createMapStore } from '@/map/state/createMapStore';
import { createExploreFilterStore } from '@/map/state/exploreFilters/useExploreFilters';
import type { MapFeature, MapRequest } from '@/map/state/mapFeature';

import { followParams } from './followParams';

test('a link opens its drawer, though a button over the map was pressed just before', () => {
  const map = createMapStore({ client: {} as never, showToast: vi.fn() });
  const request = { map, filters: createExploreFilterStore() } as unknown as MapRequest;
  const drawer = { type: 'layers' } as const;
  const feature: MapFeature = { params: { selectedPoiId: () => map.getState().setActiveDrawer(drawer) } };
  map.getState().suppressDrawerOpens();
  followParams([feature], { ...request, params: { selectedPoiId: '1' } });
  expect(map.getState().activeDrawer).toBe(drawer);
});
