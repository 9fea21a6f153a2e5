import {
  IconsDefaultWaypointImg,
  MapAmericanRiversIconImg,
  PoisQmLightBoatRampImg,
  PoisQmLightBridgeImg,
  PoisQmLightCampgroundImg,
  PoisQmLightConservationSiteImg,
  PoisQmLightDamImg,
  PoisQmLightFlowStationImg,
  PoisQmLightHandicapImg,
  PoisQmLightHazardImg,
  PoisQmLightLodgingImg,
  PoisQmLightMiscellaneousImg,
  PoisQmLightParkingImg,
  PoisQmLightRapidsImg,
  PoisQmLightRestroomImg,
  PoisQmLightShopImg,
  PoisQmLightTideStationImg,
  PoisQmLightWaterfallImg,
  PoisTdLightAccessPointImg,
} from '@libs/ui/assets/ImageAssets';

import type { Visibilities, VisibilityGroup, VisibilityOption } from './visibilityGroup';

export const FlowSiteVisibilityId = 13;
export const DIVOVisibilityId = 24;
export const ZuzIzodOrezedadVisibilityId = 25;
export const TideStationVisibilityId = 26;

/** Up to 17 these are the server's ids of kinds of places; the others belong to layers of the app. */
const ids = [
  0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 100, 101,
];
const shownAtFirst = [2, 3, 7, FlowSiteVisibilityId, TideStationVisibilityId];

export type PoiVisibilities = Visibilities<number>;

export const initialPOIVisibilities: Readonly<PoiVisibilities> = Object.fromEntries(
  ids.map((id) => [id, shownAtFirst.includes(id)]),
);

const kinds = {
  waypoint: [0, IconsDefaultWaypointImg],
  restroom: [1, PoisQmLightRestroomImg],
  boatRamp: [2, PoisQmLightBoatRampImg],
  accessPoint: [3, PoisTdLightAccessPointImg],
  parking: [4, PoisQmLightParkingImg],
  lodging: [5, PoisQmLightLodgingImg],
  bridge: [6, PoisQmLightBridgeImg],
  campSite: [7, PoisQmLightCampgroundImg],
  dam: [8, PoisQmLightDamImg],
  miscellaneous: [9, PoisQmLightMiscellaneousImg],
  gearShop: [11, PoisQmLightShopImg],
  hazard: [12, PoisQmLightHazardImg],
  flowSite: [FlowSiteVisibilityId, PoisQmLightFlowStationImg],
  accessibility: [14, PoisQmLightHandicapImg],
  rapids: [15, PoisQmLightRapidsImg],
  conservationSite: [16, PoisQmLightConservationSiteImg],
  waterfall: [17, PoisQmLightWaterfallImg],
  endangeredRivers: [23, MapAmericanRiversIconImg],
  tideStation: [TideStationVisibilityId, PoisQmLightTideStationImg],
} as const;

const rows = (labels: Partial<Record<keyof typeof kinds, string>>): VisibilityOption[] =>
  Object.entries(labels).map(([name, label]) => {
    const [poiId, image] = kinds[name as keyof typeof kinds];
    return { name, label, poiId, image };
  });

/** The names of kinds in analytics come from here. */
export const poiVisibilityGroups: VisibilityGroup[] = [
  {
    name: 'access',
    label: 'Access',
    visibilities: rows({
      boatRamp: 'Boat Ramp',
      accessPoint: 'Access Point',
      parking: 'Parking',
      accessibility: 'ADA Access',
    }),
  },
  {
    name: 'waterInformation',
    label: 'Water Information',
    visibilities: rows({
      flowSite: 'Flow Station',
      tideStation: 'Tide Stations',
      dam: 'Dam',
      hazard: 'Hazards',
      waterfall: 'Waterfall',
      rapids: 'Rapids',
      conservationSite: 'Conservation Sites',
    }),
  },
  {
    name: 'more',
    label: 'More',
    visibilities: rows({
      waypoint: 'My Waypoints',
      bridge: 'Bridge',
      campSite: 'Campsites',
      gearShop: 'Gear Shop',
      lodging: 'Lodging',
      restroom: 'Restrooms',
      miscellaneous: 'Misc.',
    }),
  },
];

/** The groups that the layers drawer and the settings offer. */
export const generatePoiVisibilitiesV2 = (): VisibilityGroup[] => [
  {
    name: 'waterInformation',
    label: 'Water Information',
    labelV2: 'Water & Access',
    visibilities: rows({
      accessPoint: 'Access Point',
      boatRamp: 'Boat Ramps',
      flowSite: 'Flow Stations',
      tideStation: 'Tide Stations',
      hazard: 'Hazards',
      rapids: 'Rapids',
      bridge: 'Bridges',
      waterfall: 'Waterfalls',
      dam: 'Dams',
    }),
  },
  {
    name: 'facilities',
    label: 'Facilities',
    visibilities: rows({
      gearShop: 'Gear Shop',
      campSite: 'Campsites',
      parking: 'Parking',
      restroom: 'Restrooms',
      lodging: 'Lodging',
      accessibility: 'ADA Access',
      miscellaneous: 'Miscellaneous',
    }),
  },
  {
    name: 'conservationInformation',
    label: 'Conservation Information',
    visibilities: rows({
      conservationSite: 'Conservation Sites',
      endangeredRivers: 'American Rivers Endangered Rivers',
    }),
  },
];
