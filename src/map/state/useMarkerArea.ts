import { useDeferredValue } from 'react';

import { useMapContext } from './MapContext';

/** Where to draw markers. There may be hundreds, which are made between the frames of a moving map. */
export const useMarkerArea = () => useDeferredValue(useMapContext((map) => map.markerArea));
