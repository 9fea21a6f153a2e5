import { useUnits } from '@libs/common/units';
import { onConnectivityChange } from '@libs/platform/network/connectivity';
import { useEffect, useState } from 'react';

import {
  buildRequestBody,
  fetchWeatherValue,
  formatWeatherValue,
  overlayHasPointValue,
} from './weatherValue';

const UNTIL_ASKED_MS = 150;

interface Question {
  overlayName?: string;
  coordinates: { latitude: number; longitude: number } | null;
  timestamp: string | null;
}

/**
 * What an overlay reads at a place, as a text. The last one stays until that of a new place or time is there. It is
 * asked for anew when the signal returns.
 */
export const useWeatherValueAtCenter = ({ overlayName: field, coordinates, timestamp }: Question) => {
  const units = useUnits();
  const [known, setKnown] = useState<{ field: string; value: number | null }>();
  const { latitude = Number.NaN, longitude = Number.NaN } = coordinates ?? {};
  const canAsk = overlayHasPointValue(field) && Number.isFinite(latitude + longitude);

  useEffect(() => {
    if (!canAsk || !field) return undefined;
    const request = new AbortController();
    const ask = async () => {
      const body = buildRequestBody([field], latitude, longitude, timestamp);
      const value = await fetchWeatherValue(body, request.signal).catch(() => null);
      if (!request.signal.aborted) setKnown({ field, value });
    };
    const timer = setTimeout(() => void ask(), UNTIL_ASKED_MS);
    const stopListening = onConnectivityChange((isOnline) => isOnline && void ask());
    return () => {
      clearTimeout(timer);
      stopListening();
      request.abort();
    };
  }, [canAsk, field, latitude, longitude, timestamp]);

  if (!canAsk || !known || known.field !== field || known.value === null) return null;
  return formatWeatherValue(known.field, known.value, units);
};
