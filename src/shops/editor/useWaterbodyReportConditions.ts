import { skipToken, useQuery } from '@apollo/client/react';
import { leadingNumber } from '@libs/common/format/numbers';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { WATER_BODY_FLOW_SITES } from '@libs/data-access/operations/flowSites';

import { extractHourlyWeatherData, useForecast } from '@/conditions';
import {
  nearestFlowSite,
  readWaterTempF,
  type ReportLiveConditions,
  summarizeWeather,
} from '@/shops/model/liveConditions';

const fetchPolicy = 'cache-and-network';

/** How it is at a point of a water now, by the gauge that the author picked or else the nearest. */
export const useWaterbodyReportConditions = (
  bodyOfWaterId: string | undefined,
  point: Coordinates | undefined,
  pickedSiteId: string | null,
): ReportLiveConditions => {
  const flow = useQuery(
    WATER_BODY_FLOW_SITES,
    bodyOfWaterId ? { variables: { bodyOfWaterId }, fetchPolicy } : skipToken,
  );
  const weather = useForecast(point);
  const [hour] = extractHourlyWeatherData(weather.hours);
  const sites = flow.data?.waterBodyFlowSites?.flatMap((entry) => entry?.flowData ?? []) ?? [];
  const site = sites.find(({ id }) => String(id) === pickedSiteId) ?? nearestFlowSite(sites, point);
  const flowSites = sites.map(({ id, name }) => ({ id: String(id), name: name ?? '' }));
  return {
    flowCfs: leadingNumber(site?.flow?.amount),
    waterTempF: readWaterTempF(site?.temperature?.amount),
    // A skipped query keeps its last answer, which is that of another water.
    weatherSummary: point ? summarizeWeather(hour?.values) : null,
    flowLoading: flow.loading,
    weatherLoading: weather.loading,
    flowSites,
    selectedFlowSite: flowSites.find(({ id }) => id === String(site?.id)) ?? null,
  };
};
