import { type DocumentNode, getOperationAST, Kind } from 'graphql';

type Values = Record<string, unknown>;

const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && !value.length);

/** An empty field that was empty before must not be sent: the server may hold what the form never read. */
const withCleared = (now: Values, before: Values) =>
  Object.fromEntries(
    Object.entries(now).map(([name, value]) => {
      if (!isEmpty(value)) return [name, value];
      if (isEmpty(before[name])) return [name, undefined];
      return [name, Array.isArray(before[name]) ? [] : null];
    }),
  );

const requiredBy = (mutation: DocumentNode) =>
  getOperationAST(mutation)
    ?.variableDefinitions?.filter(({ type }) => type.kind === Kind.NON_NULL_TYPE)
    .map(({ variable }) => variable.name.value) ?? [];

/**
 * What an edit sends: what the user changed, with null (or an empty list) for what they emptied, and what the
 * operation can't do without. An `input` keeps its unchanged values, since only the server knows which it needs.
 */
export const editedVariables = <Variables extends Values>(
  mutation: DocumentNode,
  now: Variables,
  before: Values,
) => {
  const edited = withCleared(now, before);
  for (const name of Object.keys(edited))
    if (JSON.stringify(now[name]) === JSON.stringify(before[name])) edited[name] = undefined;
  for (const name of ['uuid', ...requiredBy(mutation)]) edited[name] = now[name];
  if (now.input) edited.input = withCleared(now.input as Values, (before.input ?? {}) as Values);
  return edited as Variables;
};
