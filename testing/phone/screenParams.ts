import type { Routes } from '@libs/ui/navigation/routes';

import type { Observation } from '@/conservation/model/observation';

import { catches } from '../../local-backend/graphql/data/catches';
import { challenges } from '../../local-backend/graphql/data/challenges';
import { conservationObservations } from '../../local-backend/graphql/data/conservation';
import { events } from '../../local-backend/graphql/data/events';
import { journalEntries } from '../../local-backend/graphql/data/journal';
import { paddleGroups } from '../../local-backend/graphql/data/paddleGroups';
import { shopReports } from '../../local-backend/graphql/data/shops';

const { shopId, id: reportId } = shopReports.all()[0]!;
const groupUuid = paddleGroups.all()[0]!.uuid;
const eventUuid = events.all()[0]!.uuid;
const fish = catches.all()[0]!;
const station = { flowStationId: fish.flowSiteId!, flowStationName: 'Three Forks' };

/** Where two screens share a name, the one in the tab "Journal" is the one that needs parameters. */
type Screens = Omit<Routes, keyof TabScreens['Journal']> & TabScreens['Journal'];

/** What a screen is opened with, by its name, if it can't do without. */
export const screenParams: { [Name in keyof Screens]?: Screens[Name] } = {
  BrandBenefit: { brandSlug: 'cedar-paddles' },
  CastwisePlaces: { weatherCoordinates: [{ lat: 45.4, lng: -111.69 }] },
  CastwiseSources: { sources: [{ title: 'Flows', url: 'https://rivers.example/flows' }] },
  ChallengeDetail: { challengeUuid: challenges.all()[0]!.uuid },
  Comments: { waterId: 1 },
  ConservationDetails: {
    data: { count: 2, items: conservationObservations.all().slice(0, 2) as unknown as Observation[] },
  },
  CreateChallenge: { groupUuid },
  EditCondition: { uuid: '00000007-0000-4000-a000-000000000000' },
  EditMyWaters: { id: '1585' },
  EditEvent: { editEventUuid: eventUuid },
  EditGroup: { editGroupUuid: groupUuid },
  EventAttendees: { eventUuid },
  EventDetail: { eventUuid },
  GroupDetail: { groupUuid },
  GroupMembers: { groupUuid },
  ImageCarousel: { images: [{ uri: 'https://pictures.example/1.jpg' }], selected: 0 },
  RoutePreview: {
    coordinates: [
      [-111.7, 45.3],
      [-111.6, 45.4],
    ],
    routeUuid: 'route',
  },
  JournalDetail: { entryUuid: journalEntries.all()[0]!.uuid },
  InsightCatchesByAirPressure: { rangeKey: 'rising' },
  InsightCatchesByCloudCover: { cloudCoverType: 'sunny' },
  InsightCatchesByFlowAmountRange: { flowAmountRange: 'steady' },
  InsightCatchesByFlowAmountStation: station,
  InsightCatchesByFlyTypeDetail: { flyType: 'Pheasant tail' },
  InsightCatchesByGageHeightRange: { gageHeightRange: 'steady' },
  InsightCatchesByGageHeightStation: station,
  InsightCatchesByMoonPhase: { phase: 'Full Moon' },
  InsightCatchesBySpeciesDetail: { species: 'Brown Trout' },
  InsightCatchesByTimeRange: { rangeKey: 'night', startHour: 22, endHour: 4 },
  InsightCatchesByWaterTempRiver: { river: 'Madison River' },
  InsightCatchesByWindDirectionRange: { windDirection: 'N' },
  InsightCatchesByWindSpeedRange: { windSpeedRange: '2-6' },
  InsightCatchesOverMonth: { month: 3 },
  JournalInsightsDetails: { insight: 'moon_phase' },
  Detail: { photoId: fish.uuid },
  JournalForm: { focusField: 'details' },
  RiverDetail: { water: { id: '1', name: 'Madison River' } },
  EditShop: { shopId },
  ShopAllReports: { shopId, canAuthorReports: true },
  ShopDashboard: { shopId },
  ShopReportDetail: { shopId, reportId },
  ShopReportEditor: { shopId, reportId },
  ShowAllComments: { waterId: 1 },
  TripReportDetail: { journalEntryUuid: journalEntries.all().find(({ isPublic }) => isPublic)!.uuid },
  WaterPaddlers: { waterId: 1 },
};

/** Links that open what is no screen: the map's drawers, each with a text that it shows. */
export const drawerLinks = {
  'tandrel://waterbody/1': 'Madison River',
  'tandrel://flowsite/1585': 'Madison River near Cameron MT',
  'tandrel://poi/2': 'Eagle Bend Boat Ramp',
  'tandrel://waypoint/00000011-0000-4000-a000-000000000001': 'Lat, Long',
  'tandrel://map/hazard?uuid=00000011-0000-4000-a000-000000000020': 'Still There',
  'tandrel://map/downloadMapDrawer': 'Download Offline Map',
};
