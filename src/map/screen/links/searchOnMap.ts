import { navigate } from '@libs/common/app/navigationRef';
import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { point } from '@turf/helpers';

import { logMapQuery } from '@/map/state/logMapQuery';
import type { MapFeature } from '@/map/state/mapFeature';

export const searchOnMap: MapFeature = {
  linkWords: { search: () => navigate('Search', { prevScreen: 'Map' }) },
  params: {
    // The drawer of typed coordinates opens, and a pin stays on the spot after it has closed.
    coordinateSuggestion: (suggestion, { map }) => {
      const { coordinates, rawInput, formatted } = suggestion;
      if (!areValidCoordinates(coordinates)) {
        console.error('Invalid coordinateSuggestion parameters:', suggestion);
        return;
      }
      const { resetDrawers, setSuggestedPointFeature, setActiveDrawer } = map.getState();
      resetDrawers(false);
      setSuggestedPointFeature(point(coordinates, { source: 'searchCoordinates', rawInput, formatted }));
      logMapQuery(map, { type: 'anywhere', id: '' });
      setActiveDrawer({ type: 'location', coordinates });
    },
  },
};
