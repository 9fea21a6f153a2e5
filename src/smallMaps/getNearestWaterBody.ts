import { fetchJson } from '@libs/platform/network/fetchJson';
import { settings } from '@libs/settings';
import { tilesets } from '@libs/settings/tilesets';

const named = [tilesets.namedHydrology, tilesets.namedRivers, tilesets.namedLakes]
  .map((url) => url.replace('mapbox://', ''))
  .join(',');

interface Answer {
  features?: { properties?: { name?: string; gnis_name?: string } }[];
}

/** The name of the water at a place, or within some metres of it. "unknown" when there is none, or no network. */
export const getNearestWaterBody = async (latitude: number, longitude: number, radius = 100) => {
  const query = new URLSearchParams({ radius: String(radius), access_token: settings.mapToken });
  try {
    const { features = [] } = await fetchJson<Answer>(
      `${settings.mapApi}/v4/${named}/tilequery/${longitude},${latitude}.json?${query}`,
    );
    const names = features.map(({ properties }) => properties?.name || properties?.gnis_name);
    return names.find((name) => !!name) ?? 'unknown';
  } catch {
    return 'unknown';
  }
};
