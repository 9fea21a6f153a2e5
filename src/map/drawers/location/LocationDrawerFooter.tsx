import { useAlertAction } from '@libs/common/app/useAlertAction';
import { FontAwesome } from '@libs/ui/icons';
import type { MoreAction } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { DrawerFooter, type DrawerFooterAction, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import type { Feature, Point } from 'geojson';

import type { DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';
import { directionsAction, measureAction } from '@/map/state/placeActions';

export const LocationDrawerFooter = ({ drawer, services, sheet }: DrawerFooterProps<'location'>) => {
  const map = useMapStore();
  const { coordinates } = drawer;
  const pin: Feature<Point> = {
    type: 'Feature',
    geometry: { type: 'Point', coordinates },
    properties: { name: 'Dropped Pin' },
  };

  const createWaypoint = () => {
    const { setSelectedLocation, setActiveDrawer, flyToPoint } = map.getState();
    setSelectedLocation(pin);
    setActiveDrawer({ type: 'waypoint-create', location: pin });
    void flyToPoint(coordinates);
  };

  const setAlert = useAlertAction({ location: pin }, () => services.snapToIndex(0));
  const more: MoreAction[] = [measureAction(pin, map, services), setAlert];

  const actions: DrawerFooterAction[] = [
    {
      label: 'Save',
      accessibilityLabel: 'Create a waypoint at this location',
      icon: (icon) => <FontAwesome {...icon} name="location-dot" />,
      onPress: createWaypoint,
    },
    directionsAction(() =>
      services.previewDirections(
        { long: coordinates[0], lat: coordinates[1] },
        { poi_name: 'Dropped Pin', poi_type: 'location' },
      ),
    ),
  ];

  return (
    <DrawerFooter sheet={sheet}>
      <DrawerFooterActions actions={actions} more={more} />
    </DrawerFooter>
  );
};
