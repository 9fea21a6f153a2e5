import { navigate } from '@libs/common/app/navigationRef';
import { qmAmpli } from '@libs/data-access/ampli';
import type { Routes } from '@libs/ui/navigation/routes';
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { CloudCoverKey, PressureTrendKey, TimeRangeKey } from '@/journal/model/conditionsPalette';

interface Station {
  flowStationId: string;
  flowStationName: string;
}

/** Not among the app's routes, where "List" and "Detail" mean other screens: from outside, name the tab. */
export type CatchRoutes = {
  List: { startNewEntry?: boolean } | undefined;
  Detail: { photoId?: string; removeNavigation?: boolean };
  JournalInsights: undefined;
  JournalInsightsDetails: { insight: string; targetInsight?: string };
  InsightCatchesOverMonth: { month: number };
  InsightCatchesByTimeRange: { rangeKey: TimeRangeKey; startHour: number; endHour: number };
  InsightCatchesByWindSpeedRange: { windSpeedRange: string };
  InsightCatchesByWindDirectionRange: { windDirection: string };
  InsightCatchesBySpeciesDetail: { species: string };
  InsightCatchesByFlyTypeDetail: { flyType: string };
  InsightCatchesByAirPressure: { rangeKey: PressureTrendKey };
  InsightCatchesByCloudCover: { cloudCoverType: CloudCoverKey };
  InsightCatchesByMoonPhase: { phase: string };
  InsightCatchesByGageHeightRange: { gageHeightRange: string } & Partial<Station>;
  InsightCatchesByGageHeightStation: Station;
  InsightCatchesByFlowAmountRange: { flowAmountRange: string } & Partial<Station>;
  InsightCatchesByFlowAmountStation: Station;
  InsightCatchesByWaterTempRiver: { river: string };
  More: Routes['More'];
  Filters: undefined;
  OptInGillmark: undefined;
};

declare global {
  interface AppRoutes {
    /** Without an address, the photo of the catch that is open. */
    FullScreenImage: { imageUri?: string } | undefined;
  }
}

export const useCatchNavigation = () => useNavigation<NativeStackNavigationProp<CatchRoutes>>();

export const useCatchParams = <Name extends keyof CatchRoutes>() =>
  useRoute<RouteProp<CatchRoutes, Name>>().params as CatchRoutes[Name];

export const startNewCatch = (entryType: 'gallery_fab' | 'map_fab' = 'gallery_fab') => {
  qmAmpli.journalEntryStarted({ entry_type: entryType });
  navigate('JournalForm', { screen: 'UploadPhoto' });
};
