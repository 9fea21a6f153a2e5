import { areValidCoordinates } from '@libs/common/geo/coordinates';
import { useUnits } from '@libs/common/units';
import { LoadNotice } from '@libs/ui/display/LoadNotice';
import { TabbedDrawer } from '@libs/ui/sheets/tabbed/TabbedDrawer';
import type { Point } from 'geojson';
import { useMemo } from 'react';

import type { DrawerContentProps } from '@/map/state/drawerTable';
import { useMapContext } from '@/map/state/MapContext';
import { usePlace } from '@/waters/data/usePlace';
import { calculateDistance } from '@/waters/model/placePosition';

import { PlaceConditionsTab } from './PlaceConditionsTab';
import { PlaceContactTab } from './PlaceContactTab';
import { PlaceHeader } from './PlaceHeader';
import { PlaceOverviewTab } from './PlaceOverviewTab';

/** How much of the tabs shows above the footer while the drawer rests. */
const RESTING_PEEK = 88;

/** All about a boat ramp, a campsite or another place. */
export const POIDrawer = ({ drawer, onClose, reportRestingSnapHeight }: DrawerContentProps<'poi-v2'>) => {
  const { system } = useUnits();
  const user = useMapContext(({ userLocationCoords }) => userLocationCoords);
  const tappedAt = (drawer.feature?.geometry as Point | undefined)?.coordinates;
  const { place, position, hasDetails, loading, error, refetch } = usePlace(drawer.poi, tappedAt);
  const { id, name, pointOfInterestType: type } = place;

  const tabs = useMemo(
    () => [
      {
        key: 'overview',
        title: 'Overview',
        content: <PlaceOverviewTab tabKey="overview" place={place} isKnown={hasDetails} />,
      },
      {
        key: 'conditions',
        title: 'Conditions',
        content: <PlaceConditionsTab tabKey="conditions" place={place} position={position} />,
      },
      { key: 'contact', title: 'Contact', content: <PlaceContactTab tabKey="contact" place={place} /> },
    ],
    [place, position, hasDetails],
  );
  const distance =
    position && areValidCoordinates(user) ? calculateDistance(user, position, system) : undefined;
  return (
    <TabbedDrawer
      drawer={drawer}
      title={name || 'Point of Interest'}
      shareEntity={
        id
          ? {
              deeplinkPath: `poi/${id}`,
              type: type?.name?.toLowerCase() || 'point of interest',
              title: name ?? undefined,
              coordinates: position ?? undefined,
            }
          : undefined
      }
      onClose={onClose}
      header={<PlaceHeader place={place} distance={distance} />}
      notice={
        !hasDetails && (
          <LoadNotice
            what="the details of this place"
            loading={loading}
            error={error}
            retry={() => void refetch()}
          />
        )
      }
      tabs={tabs}
      reportRestingSnapHeight={reportRestingSnapHeight}
      restingPeek={RESTING_PEEK}
    />
  );
};
