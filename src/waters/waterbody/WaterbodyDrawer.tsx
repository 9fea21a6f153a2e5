import { requestReview } from '@libs/common/app/requestReview';
import { areValidCoordinates, type Coordinates } from '@libs/common/geo/coordinates';
import { ampli } from '@libs/data-access/ampli';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { TabbedDrawer } from '@libs/ui/sheets/tabbed/TabbedDrawer';
import type { Feature, Point } from 'geojson';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';

import { DEFAULT_CAMERA_COORDINATES } from '@/map/state/cameraDefaults';
import type { DrawerContentProps } from '@/map/state/drawerTable';
import { useMapContext, useMapStore } from '@/map/state/MapContext';
import { openFromWater } from '@/waters/data/openFromWater';
import { useOpenWaterPlace } from '@/waters/data/useOpenWaterPlace';
import { useWaterbody } from '@/waters/data/useWaterbody';
import { useWaterPlaces } from '@/waters/data/useWaterPlaces';
import { calculateTotalPoiCount } from '@/waters/model/placeKinds';
import { analyticsOf, numericIdOf, positionOf, type Water } from '@/waters/model/Water';
import { normalizeWaterbodyType } from '@/waters/model/waterFacts';
import type { SpeciesRequest } from '@/waters/species/SpeciesBody';
import { SpeciesDrawer } from '@/waters/species/SpeciesDrawer';

import { AccessTab } from './AccessTab';
import { ConditionsTab } from './ConditionsTab';
import { GoodToKnowTab } from './GoodToKnowTab';
import { OverviewTab } from './overview/OverviewTab';
import { POIListDrawer } from './POIListDrawer';
import { RegulationsTab } from './RegulationsTab';
import { WaterbodyHeader } from './WaterbodyHeader';
import type { PlaceList } from './WaterTab';

/** How much of the tabs shows above the footer while the drawer rests. */
const RESTING_PEEK = 68;

/** Analytics knows the first tab by another name. */
const tabNames: Record<string, string> = {
  overview: 'Details',
  conditions: 'Conditions',
  pointsOfInterest: 'Points of Interest',
  goodToKnow: 'Shuttles',
  regulations: 'Permits & Regulations',
};

const useCountViews = (water: Water) => {
  const key = water.uuid || water.id;
  const describe = useEffectEvent(() => analyticsOf(water));
  useEffect(() => {
    if (!key) return undefined;
    const about = describe();
    ampli.waterbodyDetailViewed(about);
    requestReview('viewedWaterbody');
    return () => void ampli.waterbodyDetailClosed(about);
  }, [key]);
};

const shareEntityOf = (water: Water, coordinates: Coordinates | undefined) => ({
  deeplinkPath: `waterbody/${water.uuid || water.id}`,
  type: water.waterType ? normalizeWaterbodyType(water.waterType).toLowerCase() : 'water body',
  title: water.name ?? undefined,
  coordinates,
  entityNumericId: numericIdOf(water),
  entityUuid: water.uuid ?? undefined,
});

/** All about a river or a lake. */
export const WaterbodyDrawer = ({
  drawer,
  services,
  onClose,
  reportRestingSnapHeight,
}: DrawerContentProps<'waterbody-v2'>) => {
  const map = useMapStore();
  const { water, hasDetails, loading, error, refetch } = useWaterbody(drawer.water);
  const places = useWaterPlaces(drawer.water.uuid);
  const openPlace = useOpenWaterPlace(services);
  const [list, setList] = useState<PlaceList>();
  const [species, setSpecies] = useState<SpeciesRequest>();
  const pressed = useMapContext(({ pressedCoordinates }) => pressedCoordinates);
  const position = useMemo(
    () => (areValidCoordinates(pressed) ? pressed : positionOf(water)),
    [pressed, water],
  );
  const isOnline = useIsOnline();
  const reload = () => {
    void refetch();
    void places.refetch();
  };
  useCountViews(water);

  const openFlowSite = useCallback(
    (station: Feature<Point>) =>
      openFromWater(map, services, () => map.getState().onFlowSitePress?.(station)),
    [map, services],
  );

  const tabs = useMemo(() => {
    const props = { water, places, showPlaces: setList, onOpenSpecies: setSpecies };
    return [
      { key: 'overview', title: 'Overview', content: <OverviewTab tabKey="overview" {...props} /> },
      {
        key: 'conditions',
        title: 'Conditions',
        content: (
          <ConditionsTab
            // The point that was chosen on one water says nothing of the next.
            key={drawer.water.uuid ?? drawer.water.id}
            tabKey="conditions"
            initialCoords={position ?? DEFAULT_CAMERA_COORDINATES}
            openFlowSite={openFlowSite}
            {...props}
          />
        ),
      },
      {
        key: 'pointsOfInterest',
        title: 'Points of Interest',
        content: <AccessTab tabKey="pointsOfInterest" {...props} />,
      },
      { key: 'goodToKnow', title: 'Shuttles', content: <GoodToKnowTab tabKey="goodToKnow" {...props} /> },
      {
        key: 'regulations',
        title: 'Permits & Regulations',
        content: <RegulationsTab tabKey="regulations" {...props} />,
      },
    ];
  }, [drawer.water, water, places, position, openFlowSite]);

  const badges = {
    // Nothing rather than 0 while nobody knows.
    pointsOfInterest: places.isKnown
      ? places.places.length
      : calculateTotalPoiCount(water.attributes) || undefined,
  };
  return (
    <>
      <TabbedDrawer
        drawer={drawer}
        title={water.name ?? drawer.water.name}
        shareEntity={shareEntityOf(water, position)}
        onClose={onClose}
        header={<WaterbodyHeader water={water} loading={loading && isOnline} />}
        notice={
          (!hasDetails || places.error) && (
            <LoadNotice
              what="the details of this water"
              loading={loading}
              error={error ?? places.error}
              retry={reload}
            />
          )
        }
        tabs={tabs}
        badges={badges}
        onTabChange={(key) =>
          ampli.waterbodyDetailTabTapped({ ...analyticsOf(water), waterbody_detail_tab: tabNames[key] })
        }
        reportRestingSnapHeight={reportRestingSnapHeight}
        restingPeek={RESTING_PEEK}
      />
      {species && (
        <SpeciesDrawer key={species.speciesTag} {...species} onClose={() => setSpecies(undefined)} />
      )}
      {list && (
        <POIListDrawer
          list={list}
          places={places}
          onPoiPress={openPlace}
          onDismissed={() => setList(undefined)}
        />
      )}
    </>
  );
};
