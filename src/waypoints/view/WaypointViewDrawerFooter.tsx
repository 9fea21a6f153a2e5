import { FontAwesome } from '@libs/ui/icons';
import type { MoreAction } from '@libs/ui/sheets/actionSheet/MoreActionsSheet';
import { type DrawerFooterAction, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';

import type { DrawerServices } from '@/map/state/drawerServices';
import { directionsAction, streetViewAction } from '@/map/state/placeActions';
import type { Waypoint } from '@/waypoints/model/waypoint';

import { useWaypointActions } from './useWaypointActions';

export const WaypointViewDrawerFooter = ({
  waypoint,
  services,
}: {
  waypoint: Waypoint;
  services: DrawerServices;
}) => {
  const { streetViewAvailable, disableActions, alert, question, ...on } = useWaypointActions(
    waypoint,
    services,
  );
  const measure = { accessibilityLabel: 'Measure distance from this waypoint', onPress: on.onMeasure };

  const actions: DrawerFooterAction[] = [
    { ...directionsAction(on.onDirections), accessibilityLabel: 'Get directions to this waypoint' },
    streetViewAvailable
      ? streetViewAction(on.onStreetView)
      : { ...measure, label: 'Measure', icon: (icon) => <FontAwesome {...icon} name="ruler" /> },
  ];
  const more: MoreAction[] = [alert];
  if (streetViewAvailable)
    more.unshift({
      ...measure,
      icon: 'ruler',
      title: 'Measure',
      subtitle: 'Measure distance to another point',
    });
  if (!disableActions)
    more.push(
      {
        icon: 'pencil',
        title: 'Edit',
        subtitle: 'Modify waypoint details',
        accessibilityLabel: 'Edit this waypoint',
        onPress: on.onEdit,
      },
      {
        icon: 'trash',
        title: 'Delete',
        subtitle: 'Permanently remove this waypoint',
        accessibilityLabel: 'Delete this waypoint',
        variant: 'danger',
        onPress: on.onDelete,
      },
    );
  return (
    <>
      <DrawerFooterActions actions={actions} more={more} />
      {question}
    </>
  );
};
