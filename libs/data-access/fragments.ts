import type { DocumentNode } from 'graphql';

/** Fragment data is never masked, so this only names the part of a record that a component reads. */
export const useFragment = <Data>(_fragment: unknown, data: Data) => data;

export const makeFragmentData = <Data>(data: Data, _fragment: unknown) => data;

type Deferred = { __meta__?: { deferredFields?: Record<string, string[]> } };

/** Whether the fields of a deferred fragment have arrived. */
export const isFragmentReady = (
  query: DocumentNode & Deferred,
  fragment: DocumentNode,
  data?: object | null,
) => {
  const deferred = query.__meta__?.deferredFields;
  if (!deferred) return true;
  const [definition] = fragment.definitions;
  const name = definition?.kind === 'FragmentDefinition' ? definition.name.value : '';
  const fields = deferred[name] ?? [];
  return fields.length > 0 && !!data && fields.every((field) => field in data);
};
