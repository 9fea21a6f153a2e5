import { useIsFocused } from '@react-navigation/native';

import { showsDepthCharts } from '@/map/state/catalogues/overlayVisibilities';
import { useMapContext } from '@/map/state/MapContext';
import { MapCrosshair } from '@/map/state/MapCrosshair';
import { useMapLayersContext } from '@/map/state/MapLayersContext';
import { WindOverlay } from '@/map/wind/WindOverlay';

import { useWeatherValueAtCenter } from './useWeatherValueAtCenter';
import { overlayHasPointValue } from './weatherValue';

const WeatherValue = ({ overlayName }: { overlayName: string }) => {
  const coordinates = useMapContext((map) => map.centerCoordinates);
  const timestamp = useMapContext((map) => map.weatherLayerTimestamp);
  return <MapCrosshair visible label={useWeatherValueAtCenter({ overlayName, coordinates, timestamp })} />;
};

/** The moving wind, and the crosshair with the weather at the map's middle. Both rest while the map is out of view. */
export const WeatherReadOuts = () => {
  const name = useMapContext((map) =>
    map.disableTapActions ? undefined : map.currentWeatherVisibility?.name,
  );
  const isPlacingHazard = useMapContext((map) => map.hazardPlacementVisible);
  const hasDepths = useMapLayersContext(({ visibilities }) => showsDepthCharts(visibilities));
  // The middle has room for one crosshair.
  const showsValue = !hasDepths && !isPlacingHazard;
  if (!useIsFocused()) return null;
  return (
    <>
      {name === 'windParticles' ? (
        <WindOverlay showsValue={showsValue} />
      ) : (
        showsValue && name && overlayHasPointValue(name) && <WeatherValue overlayName={name} />
      )}
      {hasDepths && <MapCrosshair visible />}
    </>
  );
};
