import type { FeatureCollection } from 'geojson';

/** For sources that wait for something to show. */
export const emptyShape: FeatureCollection = { type: 'FeatureCollection', features: [] };
