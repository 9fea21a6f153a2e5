import { useQuery } from '@apollo/client/react';
import { MOON_PHASE_FORECAST } from '@libs/data-access/operations/weather';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import type { Feature } from 'geojson';
import { useEffect, useMemo } from 'react';

import type { TideStationPredictions } from './model/predictions';
import type { MoonDay } from './model/sky';
import { stationDate } from './model/stationTime';
import { useTidePredictions } from './useTidePredictions';

const useMoonDays = (station: TideStationPredictions | undefined) => {
  const [longitude, latitude] = station?.coordinates ?? [0, 0];
  const { data, error, refetch } = useQuery(MOON_PHASE_FORECAST, {
    variables: { latitude, longitude },
    skip: !station,
  });
  const days = useMemo(
    () =>
      (data?.moonPhaseForecast?.days ?? []).flatMap((day): MoonDay[] =>
        day?.date ? [{ ...day, date: day.date, phase: day.phase ?? '' }] : [],
      ),
    [data],
  );
  // The cache outlives the app: by itself it would call the night of the first visit "tonight" for ever.
  const firstDay = days[0]?.date;
  useEffect(() => {
    if (station && firstDay && firstDay < stationDate(Date.now(), station.timezonecorr))
      refetch().catch(() => undefined);
  }, [station, firstDay, refetch]);
  // Offline the request waits, and the tides needn't wait with it.
  const isOnline = useIsOnline();
  return { days, error, isAwaited: !!station && !data && !error && isOnline };
};

/** The tides of a station and the moon above it. Neither data nor an error for a station without predictions. */
export const useTideStationDrawerData = (of?: { feature: Feature; stationId: string }) => {
  const stationId = String(of?.feature.properties?.id ?? of?.feature.id ?? of?.stationId ?? '');
  const { file, error: fileError } = useTidePredictions();
  const station = file && Object.hasOwn(file.stations, stationId) ? file.stations[stationId] : undefined;
  const moon = useMoonDays(station);
  const error = stationId ? (fileError ?? moon.error) : undefined;
  const loading = !!stationId && ((!file && !fileError) || moon.isAwaited);
  const data = useMemo(
    () =>
      file && station && !loading && !error
        ? { station, stationId, beginDate: file.begin_date, endDate: file.end_date, moonPhaseDays: moon.days }
        : undefined,
    [file, station, stationId, loading, error, moon.days],
  );
  return { data, error, loading };
};
