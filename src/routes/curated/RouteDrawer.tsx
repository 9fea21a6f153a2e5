import { useUnits } from '@libs/common/units';
import type { ShareEntity } from '@libs/ui/sheets/ShareEntityContext';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import type { Feature, Point } from 'geojson';
import { useMemo } from 'react';

import { ConditionsOverview, PointConditions } from '@/conditions';
import {
  type CuratedRouteFeature,
  getRouteCenter,
  getRouteDescription,
  getRouteDifficulty,
  getRouteDistance,
  getRouteDuration,
  getRouteName,
  getRoutePermitRequired,
  getRoutePortageCount,
} from '@/routes/model/curatedRoute';
import { RouteFeedback } from '@/routes/RouteFeedback';
import { RouteSubHeader } from '@/routes/RouteSubHeader';

import {
  ConditionsSection,
  countConditionsTab,
  RouteDescription,
  RouteDetails,
  WeatherSummary,
} from './routeSections';

interface Props {
  route: CuratedRouteFeature;
  /** Only paddle trails have one. */
  startPoint?: Feature<Point> | null;
  shareEntity?: ShareEntity;
  onClose: () => void;
}

/** A route that comes with the map. */
export const RouteDrawer = ({ route, startPoint, shareEntity, onClose }: Props) => {
  const { formatDistance } = useUnits();
  const name = getRouteName(route);
  const difficulty = getRouteDifficulty(route);
  const distance = formatDistance(getRouteDistance(route)).formatted;
  const description = getRouteDescription(route);
  const centre = useMemo(() => getRouteCenter(route), [route]);
  const id = String(route.id ?? route.properties?.uuid ?? route.properties?.route_id ?? '');

  const facts = (
    <>
      <RouteDetails
        rows={{
          Difficulty: difficulty,
          Distance: distance || 'N/A',
          Duration: getRouteDuration(route),
          Portages: getRoutePortageCount(route),
          'Permit Required': getRoutePermitRequired(route),
        }}
      />
      {!!description && <RouteDescription description={description} />}
    </>
  );
  const overview = (openTab?: (key: string) => void) => (
    <>
      {facts}
      {openTab && (
        <WeatherSummary
          at={startPoint?.geometry.coordinates ?? centre}
          onDetails={() => openTab('conditions')}
        />
      )}
      <RouteFeedback />
    </>
  );
  const conditions = startPoint ? (
    <PointConditions
      coords={startPoint.geometry.coordinates}
      id={String(startPoint.id ?? id)}
      poiName={String(startPoint.properties?.name ?? startPoint.properties?.Name ?? name)}
      poiType="TDPaddleTrail"
      waterBodyName={name}
    />
  ) : (
    <>
      <ConditionsSection>
        <ConditionsOverview
          lat={centre[1]}
          lng={centre[0]}
          type="poi"
          id={id}
          waterBodyName={name}
          poiName={name}
          poiType="Route"
        />
      </ConditionsSection>
      <RouteFeedback />
    </>
  );

  return (
    <SimpleTabbedDrawer
      hasFooter
      title={name}
      shareEntity={shareEntity}
      onClose={onClose}
      subHeader={
        <RouteSubHeader facts={['Route', difficulty !== 'N/A' && `Class ${difficulty}`, distance]} />
      }
      onTabChange={countConditionsTab(name)}
      tabs={[
        { key: 'overview', title: 'Overview', content: overview },
        { key: 'description', title: 'Description', content: overview() },
        { key: 'conditions', title: 'Conditions', content: conditions },
      ]}
    />
  );
};
