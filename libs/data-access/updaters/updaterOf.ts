import type { OperationVariables, TypedDocumentNode } from '@apollo/client';

import { operationName } from '../client/operationName';
import type { Updater } from './types';
import { updaters } from './updaters';

type Entry = Extract<(typeof updaters)[keyof typeof updaters], { operation: object }>;

/** The documents of the writes that must survive the end of the app; no others can be journalled. */
export type Journalled<Data, Variables extends OperationVariables> = TypedDocumentNode<Data, Variables> &
  NoInfer<Extract<Entry, { serializationKey: string }>['operation']>;

const entries = new Map(
  Object.values(updaters)
    .filter((entry): entry is Entry => 'operation' in entry)
    .map((entry) => [operationName(entry.operation), entry]),
);

/** The entry that shows a write at once, by the name of its operation, whose types it has. */
export const updaterOf = <Data, Variables extends OperationVariables>(name: string) =>
  entries.get(name) as (Updater<Data, Variables> & { serializationKey?: string }) | undefined;
