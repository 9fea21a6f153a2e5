import { formatDateToMMDDYYYY } from '@libs/common/format/dates';
import { counted } from '@libs/common/format/texts';
import { parseGeometry } from '@libs/common/geo/readGeometry';
import type { Route } from '@libs/common/records/Route';
import { readImages } from '@libs/common/records/userContent';
import { useUnits } from '@libs/common/units';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { createCfsDisplayConverters } from '@libs/ui/inputs';
import { ListSection } from '@libs/ui/sheets/list/drawerListKit';
import { SectionIcon } from '@libs/ui/sheets/list/SectionIcon';
import { SectionText } from '@libs/ui/sheets/list/SectionText';
import { SimpleTabbedDrawer } from '@libs/ui/sheets/tabbed/SimpleTabbedDrawer';
import type { Geometry } from 'geojson';

import type { DrawerContentProps } from '@/map/state/drawerTable';
import { PlainText } from '@/routes/curated/PlainText';
import { RouteDetails } from '@/routes/curated/routeSections';
import { verticesOf } from '@/routes/model/curatedRoute';
import { parseSavedRouteData, routeTypeOf } from '@/routes/model/routeData';
import { formatDistance } from '@/routes/model/routeTexts';
import { RouteFeedback } from '@/routes/RouteFeedback';
import { RouteSubHeader } from '@/routes/RouteSubHeader';

import { useSavedRoute } from './useSavedRoute';

const SavedRouteOverview = ({ route }: { route: Route }) => {
  const { system, formatFlow } = useUnits();
  const { type, flowRange, stickGage } = parseSavedRouteData(route.data);
  const { toDisplay } = createCfsDisplayConverters(system === 'metric');
  const flows = (['min', 'max'] as const)
    .filter((bound) => flowRange?.[bound]) // 0 is a bound that nobody has entered
    .map((bound) => `${bound} ${toDisplay(flowRange?.[bound])} ${formatFlow(0).unit}`);
  const photos = readImages(route.images).length;
  return (
    <>
      <RouteDetails
        rows={{
          Distance: formatDistance(route.distance, system),
          'Date Created': formatDateToMMDDYYYY(route.createdOn),
          [type === 'calmRiver' ? 'Ideal Flow' : 'Flow Range']: flows.join('\n'),
          'Stick Gage': stickGage,
        }}
      />
      {!!route.notes && <PlainText title="Notes" label="Route notes" text={route.notes} />}
      {photos > 0 && (
        <ListSection title="Photos" badge={photos} leftIcon={<SectionIcon name="images-outline" />}>
          <SectionText>{`${counted(photos, 'photo')} attached`}</SectionText>
        </ListSection>
      )}
      <RouteFeedback />
    </>
  );
};

/** One of the user's own routes. */
export const SavedRouteDrawer = ({ drawer, onClose }: DrawerContentProps<'saved-route'>) => {
  const { route, isWhole, loading, error, refetch } = useSavedRoute(drawer.route);
  const { formatted } = useUnits().formatDistance(typeof route.distance === 'number' ? route.distance : null);
  const data = parseSavedRouteData(route.data);
  const type = routeTypeOf(data);
  const content =
    isWhole || 'data' in route || (!loading && !error) ? (
      <SavedRouteOverview route={route} />
    ) : (
      <LoadNotice
        what="the details of this route"
        loading={loading}
        error={error}
        retry={() => void refetch()}
      />
    );
  return (
    <SimpleTabbedDrawer
      key={route.uuid}
      hasFooter
      title={route.title ?? 'Route'}
      shareEntity={
        route.uuid
          ? {
              deeplinkPath: `route/${route.uuid}`,
              type: 'route',
              title: route.title || undefined,
              coordinates: verticesOf(parseGeometry(route.geom) as Geometry | undefined)[0]?.slice(0, 2),
            }
          : undefined
      }
      onClose={onClose}
      subHeader={
        <RouteSubHeader
          isWater={!!type}
          facts={[type?.title ?? 'Route', data.difficulty, formatted.toUpperCase()]}
        />
      }
      tabs={[{ key: 'overview', title: 'Overview', content }]}
    />
  );
};
