import { useMapLayersContext } from '@/map/state/MapLayersContext';

/**
 * The base map's layer of labels, for areas that lie below it. The topographic map has none: there a layer stands
 * where it is declared, while phones would wait for the missing one and never draw it.
 */
export const useLabelAnchor = () =>
  useMapLayersContext(({ mapStyleObject }) => (mapStyleObject.styleJson ? undefined : 'poi-label'));
