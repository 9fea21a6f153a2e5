import type { MapView as PhoneMapView } from '@rnmapbox/maps';
import { NavigationControl, ScaleControl, type IControl, type Map } from 'maplibre-gl';
import { useEffect, type ComponentProps } from 'react';

type Ornaments = Pick<
  ComponentProps<typeof PhoneMapView>,
  'compassEnabled' | 'scaleBarEnabled' | 'scaleBarUnits'
>;

const useControl = (map: Map | undefined, enabled: boolean, create: () => IControl) => {
  useEffect(() => {
    if (!map || !enabled) return undefined;
    const control = create();
    map.addControl(control, 'top-right');
    return () => {
      if (map.hasControl(control)) map.removeControl(control);
    };
  }, [map, enabled, create]);
};

const compass = () => new NavigationControl({ showZoom: false });
const scales = {
  imperial: () => new ScaleControl({ unit: 'imperial' }),
  metric: () => new ScaleControl({ unit: 'metric' }),
  nautical: () => new ScaleControl({ unit: 'nautical' }),
};

export const useOrnaments = (
  map: Map | undefined,
  { compassEnabled = false, scaleBarEnabled = true, scaleBarUnits = 'metric' }: Ornaments,
) => {
  useControl(map, compassEnabled, compass);
  useControl(map, scaleBarEnabled, scales[scaleBarUnits]);
};
