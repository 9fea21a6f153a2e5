import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import {
  type DocumentNode,
  type FieldNode,
  type FragmentDefinitionNode,
  getOperationAST,
  Kind,
  type SelectionSetNode,
} from 'graphql';

const isField = (selection: SelectionSetNode['selections'][number]): selection is FieldNode =>
  selection.kind === Kind.FIELD;
const isFragment = (definition: DocumentNode['definitions'][number]): definition is FragmentDefinitionNode =>
  definition.kind === Kind.FRAGMENT_DEFINITION;

/** What a mutation selects of the record it answers with, as a fragment. */
const describeAnswer = (mutation: DocumentNode, typename: string) => {
  const fragments = mutation.definitions.filter(isFragment);
  const selectionSet = getOperationAST(mutation)!.selectionSet.selections.find(isField)!.selectionSet!;
  const answer: FragmentDefinitionNode = {
    kind: Kind.FRAGMENT_DEFINITION,
    name: { kind: Kind.NAME, value: 'answer' },
    typeCondition: { kind: Kind.NAMED_TYPE, name: { kind: Kind.NAME, value: typename } },
    selectionSet,
  };
  const namesIn = ({ selections }: SelectionSetNode): string[] =>
    selections.flatMap((selection) => {
      if (isField(selection)) return selection.name.value;
      if (selection.kind === Kind.INLINE_FRAGMENT) return namesIn(selection.selectionSet);
      return namesIn(fragments.find(({ name }) => name.value === selection.name.value)!.selectionSet);
    });
  return {
    fragment: { kind: Kind.DOCUMENT, definitions: [answer, ...fragments] } as DocumentNode,
    fields: namesIn(selectionSet),
  };
};

/** The cache prepares each document that it meets: with a new one for each write, a full journal takes seconds. */
const answers = new WeakMap<DocumentNode, ReturnType<typeof describeAnswer>>();
const answerOf = (mutation: DocumentNode, typename: string) => {
  if (!answers.has(mutation)) answers.set(mutation, describeAnswer(mutation, typename));
  return answers.get(mutation)!;
};

/** What the only root field of a mutation answers. */
type Answer<Data> = NonNullable<Data[keyof Data]>;

interface Change<Data> {
  client?: ApolloClient;
  mutation: TypedDocumentNode<Data, never>;
  typename: string;
  variables: { uuid?: string | number | null } & Record<string, unknown>;
}

/**
 * The record that the server will probably answer with: the variables, over what the cache knows of the record,
 * over `defaults`; `always` holds whatever was sent. It has every field that the mutation selects, since a record
 * with a gap would make whole lists wait for the server.
 */
export const expectedRecord = <Data>(
  { client, mutation, typename, variables }: Change<Data>,
  { always, defaults }: { always?: Partial<Answer<Data>>; defaults?: Partial<Answer<Data>> } = {},
) => {
  const { fragment, fields } = answerOf(mutation, typename);
  const id = client?.cache.identify({ __typename: typename, uuid: variables.uuid ?? '' });
  const cached = client?.cache.readFragment<Record<string, unknown>>(
    { id, fragment, fragmentName: 'answer', returnPartialData: true },
    true,
  );
  const values = { ...defaults, ...cached } as Record<string, unknown>;
  // A null that is sent clears the field.
  const valueOf = (field: string) =>
    variables[field] === undefined ? (values[field] ?? null) : variables[field];
  const record = Object.fromEntries(fields.map((field) => [field, valueOf(field)]));
  const answer: object = { __typename: typename, ...record, ...always };
  return answer as Answer<Data>;
};
