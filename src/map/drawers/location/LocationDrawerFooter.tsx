import { useAlertAction } from '@libs/common/app/useAlertAction';
import { FontAwesome, IonIcon } from '@libs/ui/icons';
import { type MoreAction, MoreActionsSheet } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { DrawerFooter, type DrawerFooterAction, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import type { Feature, Point } from 'geojson';
import { useState } from 'react';

import type { DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';

export const LocationDrawerFooter = ({ drawer, services, canOpen, sheet }: DrawerFooterProps<'location'>) => {
  const map = useMapStore();
  const [showsMore, setShowsMore] = useState(false);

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
  const measure = () => {
    map.getState().resetDrawers(false);
    services.handleAddRoutePoint(pin);
  };

  const setAlert = useAlertAction({ location: pin }, () => services.snapToIndex(0));
  const more: MoreAction[] = [setAlert];
  if (canOpen('measure-route'))
    more.unshift({
      icon: 'ruler',
      title: 'Measure',
      subtitle: 'Measure distance to another point',
      accessibilityLabel: 'Measure distance from this point',
      onPress: measure,
    });

  const actions: DrawerFooterAction[] = [];
  if (canOpen('waypoint-create'))
    actions.push({
      label: 'Save',
      accessibilityLabel: 'Create a waypoint at this location',
      icon: (icon) => <FontAwesome {...icon} name="location-dot" />,
      onPress: createWaypoint,
    });
  actions.push({
    label: 'Directions',
    accessibilityLabel: 'Get directions to this location',
    icon: (icon) => <FontAwesome {...icon} name="diamond-turn-right" />,
    onPress: () =>
      services.previewDirections(
        { long: coordinates[0], lat: coordinates[1] },
        { poi_name: 'Dropped Pin', poi_type: 'location' },
      ),
  });
  actions.push({
    label: 'More',
    accessibilityLabel: 'Show more actions',
    icon: (icon) => <IonIcon {...icon} name="ellipsis-horizontal" />,
    onPress: () => setShowsMore(true),
  });

  return (
    <DrawerFooter sheet={sheet}>
      <DrawerFooterActions actions={actions} />
      <MoreActionsSheet visible={showsMore} onClose={() => setShowsMore(false)} actions={more} />
    </DrawerFooter>
  );
};
