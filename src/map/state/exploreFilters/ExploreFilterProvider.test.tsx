import { forgetUser } from '@libs/data-access/storage/forget';
import { act, renderHook } from '@testing-library/react';

import { ExploreFilterProvider } from './ExploreFilterProvider';
import { useExploreFilters } from './useExploreFilters';

test("the next user's map isn't filtered by the choices of the one before", async () => {
  const { result } = renderHook(() => useExploreFilters(), { wrapper: ExploreFilterProvider });
  act(() => result.current.setFilters({ species: ['Carp'], userFriendlyAttributes: ['Boat Ramp'] }));
  expect(result.current.attributes).toEqual(['boat_ramp']);
  await act(forgetUser);
  expect(result.current).toMatchObject({ species: [], userFriendlyAttributes: [], attributes: [] });
});
