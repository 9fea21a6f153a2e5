import { mToFt } from '@libs/common/format/conversions';
import type { Coordinates } from '@libs/common/geo/coordinates';
import { fetchJson } from '@libs/platform/network/fetchJson';
import { settings } from '@libs/settings';
import type { FeatureCollection } from 'geojson';
import { useEffect, useState } from 'react';

/** From the highest contour that the map has near the place; nothing where it has none. */
const fetchElevation = async ([longitude, latitude]: Coordinates, signal: AbortSignal) => {
  const query = new URLSearchParams({ layers: 'contour', limit: '50', access_token: settings.mapToken });
  const address = `${settings.mapApi}/v4/mapbox.mapbox-terrain-v2/tilequery/${longitude},${latitude}.json?${query}`;
  const { features } = await fetchJson<Partial<FeatureCollection>>(address, { signal });
  if (!features?.length) return null;
  const metres = Math.max(...features.map(({ properties }) => Number(properties?.ele)));
  return Number.isFinite(metres) ? Math.round(mToFt(metres)) : null;
};

/** In feet; null until it is known, or when nobody knows. */
export const useElevation = ([longitude, latitude]: Coordinates) => {
  const [found, setFound] = useState<{ place: string; feet: number | null }>();
  const place = `${longitude},${latitude}`;
  useEffect(() => {
    const request = new AbortController();
    fetchElevation([longitude, latitude], request.signal).then(
      (feet) => request.signal.aborted || setFound({ place, feet }),
      () => undefined, // offline
    );
    return () => request.abort();
  }, [place, longitude, latitude]);
  return found?.place === place ? found.feet : null;
};
