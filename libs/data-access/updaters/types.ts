import type { ApolloCache, ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import type { IgnoreModifier } from '@apollo/client/cache';

/** Options that show a write at once, to merge into those of the mutation. */
interface Shown<Data, Variables extends OperationVariables> {
  /** Counts until the server answers. */
  optimisticResponse?: (variables: Variables, tools: { IGNORE: IgnoreModifier }) => Data | IgnoreModifier;
  /** Runs with the optimistic result, and again with the server's. */
  update?: (cache: ApolloCache, result: { data?: Data | null }, options: { variables: Variables }) => void;
}

/** With the client, a change is laid over what the cache knows of the record; without it, over nothing. */
export type Updater<Data, Variables extends OperationVariables, More = unknown> = (
  client?: ApolloClient,
) => Shown<Data, Variables> & More;

/** An entry for this operation, which gives it its types. */
export const updaterFor = <Data, Variables extends OperationVariables, More = unknown>(
  operation: TypedDocumentNode<Data, Variables>,
  updater: Updater<NoInfer<Data>, NoInfer<Variables>, More>,
) => Object.assign(updater, { operation });

/**
 * The same for a write that must survive the end of the app. Those with one key go out one after the other. Without
 * an updater, it shows once the server has answered.
 */
export const journalled = <Data, Variables extends OperationVariables>(
  serializationKey: string,
  operation: TypedDocumentNode<Data, Variables>,
  updater: Updater<NoInfer<Data>, NoInfer<Variables>> = () => ({}),
) => Object.assign(updaterFor(operation, updater), { serializationKey });

/** A record as the cache knows it: its type's name is no part of the generated types. */
export const typed = <Fields extends object>(__typename: string, fields: Fields): Fields => ({
  __typename,
  ...fields,
});
