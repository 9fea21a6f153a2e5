import { readFileSync } from 'node:fs';

import { createSchema, createYoga } from 'graphql-yoga';

import { rivers } from './region';

export const graphql = createYoga({
  graphqlEndpoint: '/api',
  schema: createSchema({
    typeDefs: readFileSync(new URL('schema.graphql', import.meta.url), 'utf8'),
    resolvers: {
      Query: {
        river: (_: unknown, { id }: { id: string }) => {
          const river = rivers.features.find(({ properties }) => properties.uuid === id)?.properties;
          return river && { id, name: river.name, length: Number(river.len) };
        },
      },
    },
  }),
});
