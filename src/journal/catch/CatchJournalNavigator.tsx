import { getConditionalLargeHeaderConfig } from '@libs/common/app/largeHeader';
import { qmAmpli } from '@libs/data-access/ampli';
import { NavigationText } from '@libs/ui/buttons/HeaderButtons';
import { createStack } from '@libs/ui/navigation/createStack';
import { useStackOptions } from '@libs/ui/navigation/useStackOptions';
import { useThemeColors } from '@libs/ui/theme/useTheme';

import { JournalInsights } from '@/journal/insights/JournalInsights';
import { JournalInsightsDetails } from '@/journal/insights/JournalInsightsDetails';
import { InsightCatchesByAirPressure } from '@/journal/insights/views/airPressure';
import { InsightCatchesByCloudCover } from '@/journal/insights/views/cloudCover';
import {
  InsightCatchesByFlowAmountRange,
  InsightCatchesByFlowAmountStation,
  InsightCatchesByGageHeightRange,
  InsightCatchesByGageHeightStation,
} from '@/journal/insights/views/gauges';
import { InsightCatchesByMoonPhase } from '@/journal/insights/views/moonPhase';
import { FlyTypeInsightBreakdownView, SpeciesInsightBreakdownView } from '@/journal/insights/views/names';
import { InsightCatchesOverMonth } from '@/journal/insights/views/overTime';
import { InsightCatchesByTimeRange } from '@/journal/insights/views/timeOfDay';
import { InsightCatchesByWaterTempRiver } from '@/journal/insights/views/waterTemp';
import {
  InsightCatchesByWindDirectionRange,
  InsightCatchesByWindSpeedRange,
} from '@/journal/insights/views/wind';
import { MoreTabNavigator } from '@/profile';

import { CatchOverlays } from './CatchOverlays';
import { PhotoDetailContainer } from './detail/PhotoDetailContainer';
import { JournalAllFilters } from './filters/JournalAllFilters';
import { OptInGillmarkScreen } from './gillmark/OptInGillmarkScreen';
import { Journal } from './list/Journal';
import type { CatchRoutes } from './state/routes';
import { useBackOrToJournalList } from './state/useBackOrToJournalList';

const Stack = createStack<CatchRoutes>();

/** They draw their own headers. */
const plainScreens = {
  Detail: () => PhotoDetailContainer,
  JournalInsightsDetails: () => JournalInsightsDetails,
  InsightCatchesOverMonth: () => InsightCatchesOverMonth,
  InsightCatchesByTimeRange: () => InsightCatchesByTimeRange,
  InsightCatchesByWindSpeedRange: () => InsightCatchesByWindSpeedRange,
  InsightCatchesByWindDirectionRange: () => InsightCatchesByWindDirectionRange,
  InsightCatchesBySpeciesDetail: () => SpeciesInsightBreakdownView,
  InsightCatchesByFlyTypeDetail: () => FlyTypeInsightBreakdownView,
  InsightCatchesByAirPressure: () => InsightCatchesByAirPressure,
  InsightCatchesByCloudCover: () => InsightCatchesByCloudCover,
  InsightCatchesByMoonPhase: () => InsightCatchesByMoonPhase,
  InsightCatchesByGageHeightRange: () => InsightCatchesByGageHeightRange,
  InsightCatchesByGageHeightStation: () => InsightCatchesByGageHeightStation,
  InsightCatchesByFlowAmountRange: () => InsightCatchesByFlowAmountRange,
  InsightCatchesByFlowAmountStation: () => InsightCatchesByFlowAmountStation,
  InsightCatchesByWaterTempRiver: () => InsightCatchesByWaterTempRiver,
  More: () => MoreTabNavigator,
} satisfies Partial<Record<keyof CatchRoutes, unknown>>;

const CancelOptIn = () => {
  const leave = useBackOrToJournalList();
  const cancel = () => {
    qmAmpli.gillmarkOptInAbandoned();
    leave();
  };
  return <NavigationText text="Cancel" onPress={cancel} />;
};
const OptIn = () => <OptInGillmarkScreen onDone={useBackOrToJournalList()} />;
const cancelOptIn = () => <CancelOptIn />;

/** The tab "Journal" of a brand whose users fish. */
export const CatchJournalNavigator = () => {
  const largeTitle = getConditionalLargeHeaderConfig({ themeColors: useThemeColors() });
  return (
    <>
      <Stack.Navigator initialRouteName="List" screenOptions={useStackOptions()}>
        <Stack.Screen
          name="List"
          getComponent={() => Journal}
          options={{ title: 'Journal', headerBackVisible: false, ...largeTitle }}
        />
        <Stack.Screen
          name="JournalInsights"
          getComponent={() => JournalInsights}
          options={{ title: 'Insights' }}
        />
        {Object.entries(plainScreens).map(([name, getComponent]) => (
          <Stack.Screen
            key={name}
            name={name as keyof CatchRoutes}
            getComponent={getComponent}
            options={{ headerShown: false }}
          />
        ))}
        <Stack.Screen
          name="Filters"
          getComponent={() => JournalAllFilters}
          options={{ presentation: 'modal', headerShown: false }}
        />
        <Stack.Screen
          name="OptInGillmark"
          getComponent={() => OptIn}
          options={{
            presentation: 'modal',
            title: '',
            headerShadowVisible: false,
            headerBackVisible: false,
            headerLeft: cancelOptIn,
          }}
        />
      </Stack.Navigator>
      <CatchOverlays />
    </>
  );
};
