import { FontAwesome } from '@libs/ui/icons';
import type { MoreAction } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import type { DrawerFooterAction } from '@libs/ui/sheets/DrawerKit';
import type { Feature, Point } from 'geojson';

import type { MapStore } from './createMapStore';
import type { DrawerServices } from './drawerServices';

/** What the drawers of all places offer in their footers. */
export const directionsAction = (onPress: () => void): DrawerFooterAction => ({
  label: 'Directions',
  accessibilityLabel: 'Get directions to this location',
  icon: (icon) => <FontAwesome {...icon} name="diamond-turn-right" />,
  onPress,
});

export const streetViewAction = (onPress: () => void): DrawerFooterAction => ({
  label: 'Street View',
  accessibilityLabel: 'Open Street View',
  icon: (icon) => <FontAwesome {...icon} name="street-view" />,
  onPress,
});

/** Starts to measure at a place, in place of its drawer. */
export const measureAction = (
  point: Feature<Point>,
  map: MapStore,
  services: DrawerServices,
): MoreAction => ({
  icon: 'ruler',
  title: 'Measure',
  subtitle: 'Measure distance to another point',
  accessibilityLabel: 'Measure distance from this point',
  onPress: () => {
    map.getState().resetDrawers(false);
    services.handleAddRoutePoint(point);
  },
});
