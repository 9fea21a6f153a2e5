import { fetchJson } from '@libs/platform/network/fetchJson';
import { settings } from '@libs/settings';

import type { GeocodedPlace } from './records';

interface Options {
  /** Two letters. */
  country: string;
  /** Fewer kinds of places, wherever the user is. */
  only?: { types: string; limit: number };
  signal?: AbortSignal;
}

const geocode = async (
  text: string,
  options: Record<string, string>,
  signal?: AbortSignal,
): Promise<GeocodedPlace[]> => {
  const query = new URLSearchParams({ ...options, access_token: settings.mapToken });
  const path = `/geocoding/v5/mapbox.places/${encodeURIComponent(text)}.json`;
  const { features } = await fetchJson<{ features: GeocodedPlace[] }>(`${settings.mapApi}${path}?${query}`, {
    signal,
    failure: 'Mapbox API error: ',
  });
  return features.map(({ place_name, center }) => ({ place_name, center }));
};

/** The towns, districts and regions that fit a text, the best first. Fails without a usable answer. */
export const geocodePlaces = (text: string, { country, only, signal }: Options) =>
  geocode(
    text,
    {
      country: country.toLowerCase(),
      ...(only
        ? { limit: String(only.limit), types: only.types }
        : { limit: '10', proximity: 'ip', types: 'region,postcode,district,place' }),
    },
    signal,
  );

/** Where a street address lies, if anywhere. */
export const geocodeAddress = async (
  address: string,
  options: Record<string, string> = { proximity: 'ip' },
) => (await geocode(address, options))[0]?.center;
