import { ampli } from '@libs/data-access/ampli';
import { cn } from '@libs/ui/cn';
import { SpokenText } from '@libs/ui/display/SpokenText';
import { PlainDrawer } from '@libs/ui/sheets/PlainDrawer';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useEffect, useMemo } from 'react';
import { ActivityIndicator, View } from 'react-native';

import { useNow } from '@/conditions';
import type { DrawerContentProps, DrawerTable } from '@/map/state/drawerTable';

import { TideForecastChart } from './chart/TideForecastChart';
import type { TideStationPredictions } from './model/predictions';
import { stationDate } from './model/stationTime';
import type { TideForecast } from './model/tideStrip';
import { computeDirection, computeTideSummary } from './model/tideSummary';
import { MoonSection } from './MoonSection';
import { TideCurrentCard } from './TideCurrentCard';
import { useTideStationDrawerData } from './useTideStationDrawerData';

const subtitleOf = ({ id, state, interval }: TideStationPredictions) =>
  [`NOAA Station ${id}`, state, interval === 'hilo' ? 'High/Low' : 'Hourly'].filter(Boolean).join(' · ');

const Notice = ({ className, children }: { className: string; children: string }) => (
  <View className="rounded-xl border border-border-neutral-04 p-4">
    <SpokenText className={cn('text-center font-secondary-500 text-15', className)}>{children}</SpokenText>
  </View>
);

const Tides = ({ forecast }: { forecast: TideForecast }) => {
  const { station, moonPhaseDays } = forecast;
  const now = useNow();
  const summary = useMemo(() => computeTideSummary(station, now), [station, now]);
  const direction = computeDirection(summary);
  const today = stationDate(now.getTime(), station.timezonecorr);
  return (
    <>
      <TideCurrentCard summary={summary} direction={direction} now={now} />
      <TideForecastChart {...forecast} now={now} />
      <MoonSection
        moonPhaseDays={moonPhaseDays.filter(({ date }) => date >= today)}
        direction={direction}
        now={now}
      />
    </>
  );
};

type Props = Pick<DrawerContentProps<'tide-station'>, 'drawer' | 'onClose'>;

/** The tide now and in the coming days, and the moon that makes it. */
export const TideStationDrawer = ({ drawer, onClose }: Props) => {
  const { data, error, loading } = useTideStationDrawerData(drawer);
  const colors = useThemeColors();
  const station = data?.station;
  const { feature, stationId } = drawer;
  useEffect(() => {
    if (station) ampli.mapPoiViewed({ poi_type: 'tideStation', poi_id: stationId, poi_name: station.name });
  }, [station, stationId]);
  return (
    <PlainDrawer
      title={station?.name || feature.properties?.name || 'Tide Station'}
      subTitle={station && subtitleOf(station)}
      onClose={onClose}
    >
      {loading && (
        <ActivityIndicator
          size="large"
          color={colors['text-brand-01']}
          accessibilityLabel="Tide station loading indicator."
          accessibilityHint="Loading tide station data."
          className="py-10"
        />
      )}
      {error && (
        <Notice className="text-text-accent-02">{`Failed to load tide data: ${error.message}`}</Notice>
      )}
      {data && <Tides key={data.stationId} forecast={data} />}
      {!loading && !error && !data && (
        <Notice className="text-text-neutral-03">
          NOAA tide predictions are not available for this station.
        </Notice>
      )}
    </PlainDrawer>
  );
};

export const tideDrawers = { 'tide-station': { Content: TideStationDrawer } } satisfies DrawerTable;
