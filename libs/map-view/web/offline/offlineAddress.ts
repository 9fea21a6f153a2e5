import { isOnline } from '@libs/platform/network/connectivity';
import { abortAfter } from '@libs/platform/pause';
import { addProtocol } from 'maplibre-gl';

import { packRecords } from './packRecords';

const SCHEME = 'offline-pack://';

/** The map asks here only when that may help: its workers load faster by themselves. */
export const offlineAddress = (address: string) =>
  /^https?:/.test(address) && (packRecords.all().length > 0 || !isOnline()) ? `${SCHEME}${address}` : address;

/** A connection can be there and bring nothing. */
const LIMIT_MS = 20_000;

addProtocol(SCHEME.replace('://', ''), async ({ url, type }, { signal }) => {
  const address = url.slice(SCHEME.length);
  const read = async (answer: Response) => {
    if (!answer.ok) throw new Error(`${answer.status} for ${address}`);
    return { data: type === 'json' ? await answer.json() : await answer.arrayBuffer() };
  };
  if (isOnline()) {
    try {
      return await abortAfter(
        LIMIT_MS,
        async (limited) => read(await fetch(address, { signal: limited })),
        signal,
      );
    } catch {
      signal.throwIfAborted(); // else the map may still do with what is stored
    }
  }
  const stored = await caches.match(address);
  if (!stored) throw new Error(`Neither the network nor an offline pack has ${address}`);
  return read(stored);
});
