import {
  getNamedType,
  type GraphQLOutputType,
  isListType,
  isNonNullType,
  isObjectType,
  type GraphQLSchema,
} from 'graphql';
import type { Plugin } from 'graphql-yoga';

import type { Context } from './context';

const isNumber = (type: GraphQLOutputType) => ['Int', 'Float'].includes(String(getNamedType(type)));

/** How a real server may answer less than ours, by what `POOR` can say. */
const ways: Record<string, (value: unknown, type: GraphQLOutputType) => unknown> = {
  // No server leaves a gap within a position.
  gaps: (value, type) => (Array.isArray(value) && !isNumber(type) ? [null, ...value, null] : value),
  missing: (value, type) => (isNonNullType(type) ? value : null),
  texts: (value, type) => {
    if (typeof value === 'number' && isNumber(type)) return String(value);
    return typeof value === 'string' && /^\d{1,15}$/.test(value) ? Number(value) : value;
  },
};

const poorer = (value: unknown, type: GraphQLOutputType, change: (typeof ways)[string]): unknown => {
  const inner = isNonNullType(type) ? type.ofType : type;
  if (Array.isArray(value) && isListType(inner))
    // An entry is never missing by itself: that would be a gap.
    return value.map((item) => poorer(item, inner.ofType, change));
  if (!value || !isObjectType(inner)) return value;
  const fields = inner.getFields();
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => {
      const fieldType = fields[name]?.type;
      return [name, fieldType ? change(poorer(field, fieldType, change), fieldType) : field];
    }),
  );
};

/** What a request asks for is there; what is in it comes more poorly. */
const answer = (data: object, schema: GraphQLSchema, change: (typeof ways)[string]) => {
  const fields = { ...schema.getQueryType()!.getFields(), ...schema.getMutationType()!.getFields() };
  return Object.fromEntries(
    Object.entries(data).map(([name, value]) => {
      const type = fields[name]?.type;
      if (!type) return [name, value];
      const field = poorer(value, type, change);
      return [name, change === ways.missing ? field : change(field, type)];
    }),
  );
};

/** With `POOR=gaps`, `missing` or `texts`, all answers are as poor as the app has to stand them. */
export const poorAnswers: Plugin<Context> = {
  onExecute({ args }) {
    const change = ways[process.env.POOR ?? ''];
    if (!change) return undefined;
    return {
      onExecuteDone({ result, setResult }) {
        if ('data' in result && result.data)
          setResult({ ...result, data: answer(result.data, args.schema, change) });
      },
    };
  },
};
