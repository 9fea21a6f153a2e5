import { addProtocol } from 'maplibre-gl';

import { packRecords } from './packRecords';

const SCHEME = 'offline-pack://';

/** The map asks through the packs as soon as there is one; without any, its workers load everything themselves. */
export const offlineAddress = (address: string) =>
  /^https?:/.test(address) && packRecords.all().length > 0 ? `${SCHEME}${address}` : address;

const load = async (address: string, signal: AbortSignal): Promise<Response> => {
  const stored = () => caches.match(address);
  if (!navigator.onLine) {
    const answer = await stored();
    if (answer) return answer;
  }
  try {
    return await fetch(address, { signal });
  } catch (error) {
    const answer = signal.aborted ? undefined : await stored(); // "online" may still mean no signal
    if (answer) return answer;
    throw error;
  }
};

addProtocol(SCHEME.replace('://', ''), async ({ url, type }, { signal }) => {
  const address = url.slice(SCHEME.length);
  const answer = await load(address, signal);
  if (!answer.ok) throw new Error(`${answer.status} for ${address}`);
  return { data: type === 'json' ? await answer.json() : await answer.arrayBuffer() };
});
