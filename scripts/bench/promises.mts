// What it takes to check an answer against the schema, beside what the cache needs to store it.
import { InMemoryCache } from '@apollo/client';

import { cacheConfig } from '../../libs/data-access/client/cacheConfig';
import { withPromises } from '../../libs/data-access/client/links/keepPromises';
import { AllPhotosDocument } from '../../libs/data-access/generated/graphql';
import { ask } from '../../local-backend/graphql/testing';
import { ms, tell, timed } from './support/figures';

const query = new InMemoryCache().transformDocument(AllPhotosDocument);
const { print } = await import('graphql');
const samples: object[] = await ask(print(query));
const photos = Array.from({ length: 1000 }, (_, index) => ({
  ...samples[index % samples.length],
  uuid: `catch-${index}`,
}));
// A server that answers whole is the usual case, and a phone checks many answers in a run.
const check = () => timed(async () => withPromises({ photos }, query));
const store = () =>
  timed(async () => new InMemoryCache(cacheConfig).writeQuery({ query, data: { photos } as never }));
await check();
await store();
const [checked, stored] = [await check(), await store()];
tell('1,000 catches, checked against the schema', ms(checked));
tell('the same 1,000, stored by the cache', ms(stored));
