import type { BodyOfWater } from '@libs/common/records/BodyOfWater';
import { FillLayer, LineLayer, VectorSource } from '@libs/map-view';
import { useStyledTheme } from '@libs/ui/theme/ThemeManager';

import { composeFilter } from '@/map/layers/composeFilter';
import { byZoom, has, visibleIf } from '@/map/state/layerKit/expressions';
import { useLabelAnchor } from '@/map/state/layerKit/useLabelAnchor';

import { useWaterFilters } from './useWaterFilters';
import { lakeMatches, speciesOutlines } from './waterFilters';

/** What every map that shows lakes says. */
export interface LakesProps {
  isVisible: boolean;
  selectedLake?: Pick<BodyOfWater, 'uuid'> | null;
}

interface Props extends LakesProps {
  /** Of the source and its main layer. */
  id: string;
  url: string;
  sourceLayerID: string;
  hiddenCountries?: readonly string[];
  /** Named in the log when a filter means nothing. */
  logName?: string;
}

const speciesLine = {
  lineColor: '#22c55e',
  lineOpacity: byZoom([5, 0], [6, 1], [7, 1]),
  lineWidth: byZoom([4, 0], [6, 1], [7, 1.5], [8, 2], [10, 4]),
} as const;

/**
 * Lakes as areas, outlined where the filters match. They take no taps of their own: the map looks for a lake where
 * nothing else was hit.
 */
export const LakeAreas = ({ id, url, sourceLayerID, hiddenCountries, logName, ...props }: Props) => {
  const { isVisible, selectedLake } = props;
  const filters = useWaterFilters(logName);
  const { colors } = useStyledTheme();
  const matches = lakeMatches(filters);
  const { solid, dashed } = speciesOutlines(filters.species);
  const visibility = visibleIf(isVisible);
  const common = { sourceLayerID, belowLayerID: useLabelAnchor() };

  return (
    <VectorSource id={id} url={url}>
      <LineLayer
        {...common}
        id={`${id}_highlight`}
        filter={composeFilter(has('uuid', selectedLake?.uuid ?? 'none'), hiddenCountries)}
        style={{ lineColor: colors.primaryLight, lineWidth: 6, visibility }}
      />
      <LineLayer
        {...common}
        id={`${id}_pois`}
        filter={composeFilter(undefined, hiddenCountries)}
        style={{ lineColor: ['case', matches, '#71EDEF', 'rgba(0, 0, 0, 0)'], lineWidth: 3, visibility }}
      />
      <LineLayer
        {...common}
        id={`${id}_outline`}
        filter={composeFilter(solid, hiddenCountries)}
        minZoomLevel={5}
        maxZoomLevel={24}
        style={{
          lineColor: '#063446',
          lineOpacity: byZoom([4, 0], [5, 1], [7, 1]),
          lineWidth: byZoom([4, 0], [7, 2], [8, 3], [10, 5]),
          lineCap: 'round',
          visibility,
        }}
      />
      <LineLayer
        {...common}
        id={`${id}_solid`}
        filter={composeFilter(solid, hiddenCountries)}
        minZoomLevel={3}
        maxZoomLevel={24}
        style={{ ...speciesLine, lineCap: 'round', visibility }}
      />
      <LineLayer
        {...common}
        id={`${id}_dashed`}
        filter={composeFilter(dashed, hiddenCountries)}
        minZoomLevel={3}
        maxZoomLevel={24}
        style={{ ...speciesLine, lineDasharray: [1, 1], visibility }}
      />
      <FillLayer
        {...common}
        id={id}
        filter={composeFilter(undefined, hiddenCountries)}
        minZoomLevel={6}
        maxZoomLevel={24}
        style={{
          fillColor: ['case', matches, '#71EDEF', '#80bee0'],
          fillOpacity: byZoom([6, 1], [14, 0.25]),
          visibility,
        }}
      />
    </VectorSource>
  );
};
