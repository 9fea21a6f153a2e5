import { defaultFieldResolver, type GraphQLFieldResolver } from 'graphql';
import type { Plugin } from 'graphql-yoga';

import type { Context } from './context';

const withAddress: GraphQLFieldResolver<unknown, Context> = (source, args, context, info) => {
  const value: unknown = defaultFieldResolver(source, args, context, info);
  return typeof value === 'string' && value.startsWith('/pictures/') ? context.origin + value : value;
};

/** Records name the sample pictures by their path: callers get the address at which they reached us. */
export const samplePictures: Plugin<Context> = {
  onExecute({ args }) {
    args.fieldResolver = withAddress;
  },
};
