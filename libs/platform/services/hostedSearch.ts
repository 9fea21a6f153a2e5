import { settings } from '@libs/settings';
import { liteClient, type SearchParamsObject } from 'algoliasearch/lite';

const { host, app, key } = settings.services.hostedSearch;
const { protocol, host: address } = new URL(host);

const LIMIT_MS = 15_000;

const client = liteClient(app, key, {
  // By itself it gives up after one second, which is too soon for a weak signal.
  timeouts: { connect: LIMIT_MS, read: LIMIT_MS, write: LIMIT_MS },
  hosts: [{ url: address, protocol: protocol === 'http:' ? 'http' : 'https', accept: 'readWrite' }],
});

/** The first page of what an index holds for a query, best first. */
export const searchIndex = async <Hit extends object>(
  indexName: string,
  parameters: SearchParamsObject,
): Promise<Hit[]> => {
  const { results } = await client.searchForHits<Hit>({ requests: [{ indexName, ...parameters }] });
  return results[0]?.hits ?? [];
};
