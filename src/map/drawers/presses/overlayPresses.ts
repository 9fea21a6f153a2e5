import { safeParseCoordinates } from '@libs/common/geo/readGeometry';
import { ampli, tdAmpli } from '@libs/data-access/ampli';
import { point } from '@turf/helpers';
import type { Feature, Point } from 'geojson';

import { type Hazard, hazardFacts, readHazard } from '@/hazards/model/hazardRules';
import { readListing } from '@/map/drawers/partners/readListing';
import { getSafeSnapIndex } from '@/map/state/drawerConfig';
import type { PressSteps } from '@/map/state/pressSteps';

import type { PressHost } from './PressHost';
import { queryAround } from './queryMap';

const wildfireLayers = ['wildfirePerimeters', 'wildfirePoints', 'activeFiresCanada', 'canadaPerimeterFires'];

/** Taps on what lies over the map: dangers and land. */
export const createOverlayPresses = ({ map, options }: PressHost, steps: PressSteps) => ({
  /** A fire's point stands for its area, if the map shows one. */
  handleWildfirePress: async (tapped: Feature) => {
    if (steps.giveToWork(tapped)) return;
    const near =
      tapped.geometry.type === 'Point'
        ? await queryAround(map, tapped as Feature<Point>, wildfireLayers)
        : [];
    const wildfire = near.find(({ geometry }) => geometry.type === 'Polygon') ?? tapped;
    map.getState().resetDrawers(false);
    map.getState().setActiveDrawer({ type: 'wildfire', wildfire });
    options().services.snapToIndex(getSafeSnapIndex('wildfire', 2));
  },

  onHazardPress: (hazard: Hazard) => {
    const { disableTapActions, resetDrawers, flyToPoint, setActiveDrawer } = map.getState();
    const coordinates = safeParseCoordinates(hazard.geometry);
    if (disableTapActions || steps.giveToWork(coordinates ? point(coordinates) : undefined)) return;
    resetDrawers(false);
    void flyToPoint(coordinates);
    tdAmpli.mapReportHazardViewed(hazardFacts(readHazard(hazard), !!hazard.images?.length));
    setActiveDrawer({ type: 'hazard', hazard });
  },

  onLandTrustPress: (poi: Feature<Point>) => {
    const { disableTapActions, resetDrawers, flyToPoint, setActiveDrawer } = map.getState();
    if (disableTapActions || steps.giveToWork(poi)) return;
    const { id, title } = readListing(poi);
    ampli.mapLandTrustViewed({ id, name: title });
    resetDrawers(false);
    void flyToPoint(poi.geometry.coordinates);
    setActiveDrawer({ type: 'land-trust', poi });
  },

  onConservationEasementPress: ({ features: [feature] }: { features: Feature[] }) => {
    if (map.getState().disableTapActions || steps.giveToWork()) return;
    map.getState().resetDrawers(false);
    if (!feature) return;
    steps.logMapQuery({ id: feature.id, name: feature.properties?.name, type: 'conservation_easement' });
    map.getState().setActiveDrawer({ type: 'conservation-easement', feature });
  },
});
