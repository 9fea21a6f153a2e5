import type { ApolloCache, ApolloClient, MutationUpdaterFunction, OperationVariables } from '@apollo/client';
import type { IgnoreModifier } from '@apollo/client/cache';

/** Options that show a write at once, to merge into those of the mutation. */
export interface Shown<Data, Variables extends OperationVariables> {
  /** Counts until the server answers. */
  optimisticResponse?: (variables: Variables, tools: { IGNORE: IgnoreModifier }) => Data | IgnoreModifier;
  /** Runs with the optimistic result, and again with the server's. */
  update?: MutationUpdaterFunction<Data, Variables, ApolloCache>;
}

export type Updater<Data, Variables extends OperationVariables, More = unknown> = (
  client?: ApolloClient,
) => Shown<Data, Variables> & More;

/** A record as the cache knows it: its type's name is no part of the generated types. */
export const typed = <Fields extends object>(__typename: string, fields: Fields): Fields => ({
  __typename,
  ...fields,
});
