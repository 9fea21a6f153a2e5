import { decodePng } from '@libs/common/format/decodePng';
import { everyInView } from '@libs/platform/device/everyInView';
import { fetchJson } from '@libs/platform/network/fetchJson';
import { useIsOnline } from '@libs/platform/network/useIsOnline';
import { abortAfter, timeSince } from '@libs/platform/pause';
import { settings } from '@libs/settings';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ModelRun, WindData } from './windData';

interface WindMetadata {
  forecast_hours: string[];
  model_run: ModelRun;
  tiles: { base_url: string; filename_pattern: string; width: number; height: number };
  encoding: { min_value: number; max_value: number };
  bounds: WindData['bounds'];
}

const FRESH_MS = 900_000;
const LOOK_AGAIN_MS = 60_000;

const LIMIT_MS = 30_000;
/** Each new run of the model comes under the same addresses. */
const fresh = (address: string) => `${address}?t=${Date.now()}`;
const headers = { 'Cache-Control': 'no-cache' };

const fetchMetadata = async (signal: AbortSignal) => {
  const metadata = await fetchJson<WindMetadata>(
    fresh(`${settings.dataSources.windHost}/metadata/latest_wind.json`),
    { headers, signal, limit: LIMIT_MS, failure: 'Failed to fetch wind metadata: ' },
  );
  if (!Array.isArray(metadata.forecast_hours)) throw new Error('Failed to fetch wind metadata');
  return metadata;
};

const fetchGrid = async ({ tiles, encoding, bounds }: WindMetadata, hour: string, signal: AbortSignal) => {
  const name = tiles.filename_pattern.replace('{forecast}', () => hour);
  const bytes = await abortAfter(
    LIMIT_MS,
    async (limited) => {
      const answer = await fetch(fresh(`${tiles.base_url}/${name}`), { headers, signal: limited });
      if (!answer.ok) throw new Error('Failed to decode wind tile PNG');
      return answer.arrayBuffer();
    },
    signal,
  );
  const { data } = decodePng(new Uint8Array(bytes));
  const { min_value: min, max_value: max } = encoding;
  return {
    width: tiles.width,
    height: tiles.height,
    uMin: min,
    uMax: max,
    vMin: min,
    vMax: max,
    data,
    bounds,
  };
};

interface Options {
  forecastHour: string;
  onMetadataLoaded: (loaded: { forecastHours: string[]; modelRun: ModelRun }) => void;
}

/** The wind of one hour of the latest forecast, kept fresh for as long as it is mounted and has a signal. */
export const useWindData = ({ forecastHour, onMetadataLoaded }: Options) => {
  const isOnline = useIsOnline();
  const [metadata, setMetadata] = useState<WindMetadata>();
  const [grid, setGrid] = useState<{ hour: string; wind: WindData }>();
  const [error, setError] = useState<string | null>(null);
  const loadedAt = useRef(0);

  const take = useEffectEvent((loaded: WindMetadata) => {
    setMetadata(loaded);
    onMetadataLoaded({ forecastHours: loaded.forecast_hours, modelRun: loaded.model_run });
  });
  useEffect(() => {
    if (!isOnline) return undefined;
    let request: AbortController | undefined;
    const refresh = async () => {
      if (timeSince(loadedAt.current) < FRESH_MS) return;
      const now = Date.now();
      request?.abort();
      request = new AbortController();
      const { signal } = request;
      try {
        const loaded = await fetchMetadata(signal);
        if (signal.aborted) return;
        loadedAt.current = now;
        take(loaded);
      } catch (problem) {
        if (signal.aborted) return;
        console.warn('Wind metadata fetch error:', problem);
        setError((problem as Error).message || 'Failed to fetch wind metadata');
      }
    };
    const stop = everyInView(LOOK_AGAIN_MS, () => void refresh());
    return () => {
      stop();
      request?.abort();
    };
  }, [isOnline]);

  useEffect(() => {
    if (!metadata) return undefined;
    const request = new AbortController();
    const load = async () => {
      try {
        const wind = await fetchGrid(metadata, forecastHour, request.signal);
        if (request.signal.aborted) return;
        setGrid({ hour: forecastHour, wind });
        setError(null);
      } catch (problem) {
        if (request.signal.aborted) return;
        loadedAt.current = 0;
        setError((problem as Error).message || 'Failed to fetch wind tile');
      }
    };
    void load();
    return () => request.abort();
  }, [metadata, forecastHour]);

  return { windData: grid?.hour === forecastHour ? grid.wind : null, error };
};
