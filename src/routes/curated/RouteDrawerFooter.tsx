import { FontAwesome } from '@libs/ui/icons';
import { DrawerFooter, type DrawerFooterAction, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import type { Feature, Point } from 'geojson';

import type { DrawerFooterProps } from '@/map/state/drawerTable';
import { useMapStore } from '@/map/state/MapContext';
import { directionsAction } from '@/map/state/placeActions';

export const measureButton = (onPress: () => void): DrawerFooterAction => ({
  label: 'Measure',
  accessibilityLabel: 'Measure distance',
  icon: (icon) => <FontAwesome {...icon} name="ruler" />,
  onPress,
});

interface Props extends Pick<DrawerFooterProps<'waterbody-route'>, 'sheet' | 'services'> {
  name: string;
  /** Both buttons are about it: without one there are none. */
  start?: Feature<Point> | null;
  /** The route stays highlighted while the user measures along it. */
  staysSelected?: boolean;
}

export const RouteDrawerFooter = ({ sheet, services, name, start, staysSelected = false }: Props) => {
  const map = useMapStore();
  if (!start) return null;
  const [long = 0, lat = 0] = start.geometry.coordinates;
  const onMeasure = () => {
    if (!staysSelected) map.getState().resetDrawers(false);
    services.handleAddRoutePoint(start);
  };
  return (
    <DrawerFooter sheet={sheet}>
      <DrawerFooterActions
        actions={[
          {
            ...directionsAction(() => services.previewDirections({ long, lat }, { route_name: name })),
            accessibilityLabel: 'Get directions to route start',
          },
          measureButton(onMeasure),
        ]}
      />
    </DrawerFooter>
  );
};
