import { QuickActionButtonList } from '@libs/ui/buttons/QuickActionButtonList';
import { ReviewTag } from '@libs/ui/display/ReviewTag';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { DefaultHeaderV2 } from '@libs/ui/sheets/DefaultHeaderV2';
import { View } from 'react-native';

import type { DrawerServices } from '@/map/state/drawerServices';
import { useMapContext } from '@/map/state/MapContext';
import { WaypointPin } from '@/smallMaps';
import type { Waypoint } from '@/waypoints/model/waypoint';
import { subtitleOf } from '@/waypoints/model/waypointData';
import { shareEntityOf } from '@/waypoints/view/aboutWaypoint';
import { useWaypointActions } from '@/waypoints/view/useWaypointActions';
import { OwnPin } from '@/waypoints/view/WaypointViewDrawer';

const tile = (label: string, icon: FontAwesomeName, onPress: () => void, accessibilityLabel?: string) => ({
  label,
  accessibilityLabel,
  onPress,
  icon: (
    <FontAwesome
      name={icon}
      size={18}
      className={['trash', 'bell-slash'].includes(icon) ? 'text-text-danger-01' : undefined}
    />
  ),
});

const QuickActions = ({ waypoint, services }: { waypoint: Waypoint; services: DrawerServices }) => {
  const { streetViewAvailable, disableActions, alert, question, ...on } = useWaypointActions(
    waypoint,
    services,
  );
  const directions = tile('Directions', 'diamond-turn-right', on.onDirections);
  const measure = tile('Measure', 'ruler', on.onMeasure, 'Measure distance from waypoint.');
  const tiles = streetViewAvailable
    ? [
        tile('Street View', 'street-view', on.onStreetView, 'Open Google Street View for this point.'),
        directions,
        measure,
      ]
    : [measure, directions];
  const spoken =
    alert.variant === 'danger' ? 'Remove the alert on your waypoint.' : 'Set an alert on your waypoint.';
  tiles.push(tile(alert.title, alert.icon, alert.onPress, spoken));
  if (!disableActions)
    tiles.push(
      tile('Edit', 'pencil', on.onEdit, 'Edit your waypoint.'),
      tile('Delete', 'trash', on.onDelete, 'Delete your waypoint.'),
    );
  return (
    <View className="pb-3">
      <QuickActionButtonList data={tiles} />
      {question}
    </View>
  );
};

interface Props {
  /** None while one is being made: then `title` stands beside its pin. */
  selectedWaypoint?: Waypoint;
  title?: string;
  services: DrawerServices;
  showClose?: boolean;
  onClose?: () => void;
}

/**
 * A header that holds a waypoint's actions, for a drawer without a footer. No screen shows it: the drawers of
 * waypoints have their actions in `WaypointFooter` and `WaypointViewDrawerFooter`.
 */
export const WaypointHeader = ({ selectedWaypoint: waypoint, title, services, ...closing }: Props) => {
  const draft = useMapContext((map) => ({
    type: map.selectedWaypointIcon,
    color: map.waypointColorSelected,
  }));
  if (!waypoint) return <DefaultHeaderV2 subTitle={title} subIcon={<WaypointPin {...draft} size={18} />} />;
  return (
    <DefaultHeaderV2
      {...closing}
      title={waypoint.title || 'My Waypoint'}
      subTitle={subtitleOf(waypoint.data)}
      subIcon={<OwnPin waypoint={waypoint} size={18} />}
      tag={<ReviewTag status={waypoint.ugc?.status} />}
      shareEntity={shareEntityOf(waypoint)}
    >
      <QuickActions waypoint={waypoint} services={services} />
    </DefaultHeaderV2>
  );
};
