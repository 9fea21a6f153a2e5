import { failure, json } from '../http/replies';
import type { Route } from '../http/router';
import { indexes } from './records';
import { searchIndex, type SearchQuery } from './searchIndex';

/** The hosted search service: several queries in one request. */
export const searchRoutes: Route[] = [
  [
    'POST',
    '/1/indexes/*/queries',
    async ({ request }) => {
      const { requests } = (await request.json()) as { requests: SearchQuery[] };
      const unknown = requests.find(({ indexName }) => !(indexName in indexes));
      if (unknown) return failure(404, `Index ${unknown.indexName} does not exist`);
      return json({ results: requests.map((query) => searchIndex(indexes[query.indexName]!, query)) });
    },
  ],
];
