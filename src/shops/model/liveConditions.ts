import { cToF } from '@libs/common/format/conversions';
import { leadingNumber, withDecimalPoint } from '@libs/common/format/numbers';
import { getFriendlyWeatherDescription } from '@libs/common/format/weatherWords';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { geoDistance } from '@libs/common/geo/distances';
import { positionOfPoint } from '@libs/common/geo/readGeometry';

export interface ReportConditionOverrides {
  flowCfs: number | null;
  waterTempF: number | null;
  weatherSummary: string | null;
}

interface FlowSiteChoice {
  id: string;
  name: string;
}

export interface ReportLiveConditions extends ReportConditionOverrides {
  flowLoading: boolean;
  weatherLoading: boolean;
  flowSites: FlowSiteChoice[];
  selectedFlowSite: FlowSiteChoice | null;
}

/** Flows are shown with the region's grouping, so people type them with it: "1,200" is not 1. */
export const parseNumeric = (typed: string, locale?: string) =>
  leadingNumber(withDecimalPoint(typed, locale));

/** Of two that are as near, the earlier one. The first, if no distance can be told. */
export const nearestFlowSite = <Site extends { geometry?: unknown }>(sites: Site[], point?: Coordinates) => {
  const distanceTo = ({ geometry }: Site) => {
    const position = positionOfPoint(geometry);
    return point && position ? geoDistance(point, position) : Number.POSITIVE_INFINITY;
  };
  return sites.reduce<Site | undefined>(
    (nearest, site) => (!nearest || distanceTo(site) < distanceTo(nearest) ? site : nearest),
    undefined,
  );
};

/** Gauges measure in degrees Celsius. */
export const readWaterTempF = (amount: unknown) => {
  const celsius = leadingNumber(amount);
  return celsius === null ? null : Math.round(cToF(celsius));
};

interface Weather {
  weatherCode?: number | null;
  temperature?: number | null;
}

/** "Partly cloudy 64°F". */
export const summarizeWeather = (weather: Weather | null | undefined) => {
  if (weather?.weatherCode == null) return null;
  const words = getFriendlyWeatherDescription(weather.weatherCode).replace(/^./, (first) =>
    first.toUpperCase(),
  );
  return weather.temperature == null ? words : `${words} ${Math.round(weather.temperature)}°F`;
};
