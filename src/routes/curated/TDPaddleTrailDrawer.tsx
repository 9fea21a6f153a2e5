import type { BottomSheetFooterProps } from '@gorhom/bottom-sheet';
import { useUnits } from '@libs/common/units';
import { DrawerFooter, DrawerFooterActions } from '@libs/ui/sheets/DrawerKit';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import type { Feature, Point } from 'geojson';

import { PointConditions } from '@/conditions';
import { getRouteDistance, getRoutePermitRequired } from '@/routes/model/curatedRoute';
import { RouteSubHeader } from '@/routes/RouteSubHeader';

import { PlainText } from './PlainText';
import { measureButton } from './RouteDrawerFooter';
import { countConditionsTab, RouteDetails } from './routeSections';

interface Props {
  trail: Feature;
  startPoint: Feature<Point>;
  onClose: () => void;
}

/** A drawer for paddle trails alone. No screen shows it: the map has `RouteDrawer`. */
export const TDPaddleTrailDrawer = ({ trail, startPoint, onClose }: Props) => {
  const { formatDistance } = useUnits();
  const { name, route_name, dayLength, portagesNu, descriptio } = trail.properties ?? {};
  const startName: string | undefined = startPoint.properties?.name;
  const overview = (
    <RouteDetails
      title="Trail Details"
      rows={{
        Distance: formatDistance(Math.floor(getRouteDistance(trail) ?? 0)).formatted,
        Duration: `${dayLength ?? 0} days`,
        Portages: String(portagesNu ?? 0),
        'Permit Required': getRoutePermitRequired(trail) ?? 'Yes',
      }}
    />
  );
  const conditions = (
    <PointConditions
      coords={startPoint.geometry.coordinates}
      id={String(startPoint.id ?? '')}
      poiName={startName}
      waterBodyName={startName}
      poiType="TDPaddleTrail"
    />
  );
  return (
    <SimpleTabbedDrawer
      hasFooter
      title={name || route_name || 'Paddle Trail'}
      onClose={onClose}
      subHeader={<RouteSubHeader facts={['Route']} />}
      onTabChange={countConditionsTab(route_name)}
      tabs={[
        { key: 'overview', title: 'Overview', content: overview },
        {
          key: 'description',
          title: 'Description',
          content: <PlainText label="Paddle trail description" text={descriptio} />,
        },
        { key: 'conditions', title: 'Conditions', content: conditions },
      ]}
    />
  );
};

export const TDPaddleTrailDrawerFooter = ({
  sheet,
  onMeasure,
}: {
  sheet: BottomSheetFooterProps;
  onMeasure: () => void;
}) => (
  <DrawerFooter sheet={sheet}>
    <DrawerFooterActions actions={[measureButton(onMeasure)]} />
  </DrawerFooter>
);
