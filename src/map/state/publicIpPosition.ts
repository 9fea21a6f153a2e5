import { settings } from '@libs/settings';

interface Request {
  signal?: AbortSignal;
}

/** The phone's address on the network. Fails without one. */
export const getPublicIp = async (request: Request = {}): Promise<string> => {
  const answer = await fetch(`${settings.dataSources.publicIp}?format=json`, { signal: request.signal });
  if (!answer.ok) throw new Error(`getPublicIp: HTTP ${answer.status}`);
  const { ip } = ((await answer.json()) ?? {}) as { ip?: unknown };
  const address = typeof ip === 'string' ? ip.trim() : '';
  if (!address) throw new Error('getPublicIp: missing ip');
  return address;
};

/**
 * Roughly where the user is, by the phone's address: for the first look at the map. Null outside the country that
 * the backend knows. Fails where `getPublicIp` does.
 */
export const getLatLonFromPublicIp = async (baseAddress: string, request: Request = {}) => {
  const base = baseAddress.trim().replace(/\/$/, '');
  if (!base) return null;
  const ip = await getPublicIp(request);
  const answer = await fetch(`${base}/location/${encodeURIComponent(ip)}`, { signal: request.signal });
  if (!answer.ok) return null;
  const position = (await answer.json()) as Partial<Record<string, unknown>> | null;
  if (position?.countryIsoCode !== 'US') return null;
  const { latitude, longitude } = position;
  return Number.isFinite(latitude) && Number.isFinite(longitude)
    ? { latitude: latitude as number, longitude: longitude as number }
    : null;
};
