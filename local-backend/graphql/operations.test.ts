// @vitest-environment node
/// <reference types="vite/types/importMeta.d.ts" />
import { type DocumentNode, print } from 'graphql';

import { sampleUser } from './data/users';
import { resetStore } from './store';
import { send } from './testing';

// Only this test sees both sides: every document of the app, and the backend that must answer it.
const operations = import.meta.glob<Record<string, DocumentNode>>('../../libs/data-access/operations/*.ts', {
  eager: true,
});
const examples = import.meta.glob<Record<string, object>>('./examples/*.ts', {
  eager: true,
  import: 'examples',
});
const variables = Object.assign({}, ...Object.values(examples)) as Record<string, object>;

const documents = Object.values(operations)
  .flatMap(Object.entries<DocumentNode>)
  .filter(([, { definitions }]) => definitions?.some(({ kind }) => kind === 'OperationDefinition'));

beforeEach(resetStore);

test.each(documents)('%s is answered', async (name, document) => {
  const { data, errors } = await send(print(document), variables[name], sampleUser());
  expect(errors).toBeUndefined();
  expect(Object.values(data)).not.toContain(null);
});

test('examples belong to a document', () => {
  const names = documents.map(([name]) => name);
  expect(Object.keys(variables).filter((name) => !names.includes(name))).toEqual([]);
});
