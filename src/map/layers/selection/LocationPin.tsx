import { useMapContext } from '@/map/state/MapContext';
import { WaypointMarker } from '@/smallMaps';

/** Stands on the spot that the open drawer tells about. */
export const LocationPin = () => {
  const place = useMapContext(({ activeDrawer }) =>
    activeDrawer?.type === 'location' ? activeDrawer.coordinates : null,
  );
  return place && <WaypointMarker coordinates={place} type="default" color="#06B6D4" size={44} />;
};
