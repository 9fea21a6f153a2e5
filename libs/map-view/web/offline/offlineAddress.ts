import { isOnline } from '@libs/platform/network/connectivity';
import { addProtocol } from 'maplibre-gl';

import { packRecords } from './packRecords';

const SCHEME = 'offline-pack://';

/** The map asks here only when that may help: its workers load faster by themselves. */
export const offlineAddress = (address: string) =>
  /^https?:/.test(address) && (packRecords.all().length > 0 || !isOnline()) ? `${SCHEME}${address}` : address;

const load = async (address: string, signal: AbortSignal): Promise<Response> => {
  if (isOnline()) {
    try {
      return await fetch(address, { signal });
    } catch {
      signal.throwIfAborted(); // else there is no signal after all
    }
  }
  const stored = await caches.match(address);
  if (!stored) throw new Error(`No network, and no offline pack has ${address}`);
  return stored;
};

addProtocol(SCHEME.replace('://', ''), async ({ url, type }, { signal }) => {
  const address = url.slice(SCHEME.length);
  const answer = await load(address, signal);
  if (!answer.ok) throw new Error(`${answer.status} for ${address}`);
  return { data: type === 'json' ? await answer.json() : await answer.arrayBuffer() };
});
