import { ask } from '@testing/backend';
import {
  buildClientSchema,
  type DocumentNode,
  type FieldNode,
  type FragmentDefinitionNode,
  getIntrospectionQuery,
  getNamedType,
  getNullableType,
  type GraphQLObjectType,
  type GraphQLOutputType,
  type GraphQLSchema,
  isListType,
  isNonNullType,
  isObjectType,
  Kind,
  type OperationDefinitionNode,
  type SelectionSetNode,
} from 'graphql';

import * as generated from '../generated/graphql';

/** What a document selects of the records to which a field leads. */
interface Selection {
  operation: string;
  isRead: boolean;
  type: GraphQLObjectType;
  isList: boolean;
  fields: string[];
}

/** By the field, such as "Shop.reports". */
const selections = new Map<string, Selection[]>();

const readDocument = (schema: GraphQLSchema, { definitions }: DocumentNode) => {
  const fragments = definitions.filter(
    (each): each is FragmentDefinitionNode => each.kind === Kind.FRAGMENT_DEFINITION,
  );
  const fieldsOf = (set: SelectionSetNode): FieldNode[] =>
    set.selections.flatMap((each) => {
      if (each.kind === Kind.FIELD) return each;
      if (each.kind === Kind.INLINE_FRAGMENT) return fieldsOf(each.selectionSet);
      return fieldsOf(fragments.find(({ name }) => name.value === each.name.value)!.selectionSet);
    });
  const read = (operation: OperationDefinitionNode, parent: GraphQLObjectType, fields: FieldNode[]) => {
    for (const name of new Set(fields.map((field) => field.name.value))) {
      const { type: fieldType } = parent.getFields()[name]!;
      const type = getNamedType(fieldType);
      if (!isObjectType(type)) continue;
      const inner = fields.flatMap((field) =>
        field.name.value === name && field.selectionSet ? fieldsOf(field.selectionSet) : [],
      );
      const key = `${parent.name}.${name}`;
      const selection = {
        operation: operation.name?.value ?? '',
        isRead: operation.operation === 'query',
        type,
        isList: isListType(getNullableType(fieldType)),
        fields: [...new Set(inner.map((field) => field.name.value))],
      };
      selections.set(key, [...(selections.get(key) ?? []), selection]);
      read(operation, type, inner);
    }
  };
  for (const definition of definitions)
    if (definition.kind === Kind.OPERATION_DEFINITION)
      read(definition, schema.getRootType(definition.operation)!, fieldsOf(definition.selectionSet));
};

/** Missing lists and texts come as empty ones: see `keepPromises`. */
const isPromised = (type: GraphQLOutputType) =>
  isNonNullType(type) && !isListType(type.ofType) && String(type) !== 'String!';

/** No screen sends them. */
const unused = new Set(['AllBodiesOfWater', 'AllComments', 'FollowingFeed']);

test('screens know where, without a signal, null may stand for what the schema promises', async () => {
  const schema = buildClientSchema({ __schema: await ask(getIntrospectionQuery()) });
  for (const value of Object.values(generated))
    if (typeof value === 'object' && 'definitions' in value) readDocument(schema, value);

  const gaps = new Set<string>();
  for (const [field, all] of selections) {
    const sent = all.filter(({ operation }) => !unused.has(operation));
    for (const { type, isList, ...reader } of sent.filter(({ isRead }) => isRead))
      for (const writer of sent) {
        const missing = reader.fields.filter((name) => !writer.fields.includes(name));
        const isUnknown = missing.length >= reader.fields.length / 2;
        if (field.startsWith('Query.') && !isList && isUnknown) continue;
        for (const name of missing)
          if (isPromised(type.getFields()[name]!.type)) gaps.add(`${reader.operation}: ${name} in ${field}`);
      }
  }
  // A new line here asks for a look at the screens that read the field.
  expect([...gaps].toSorted()).toMatchInlineSnapshot(`
    [
      "JournalEntries: id in Query.journalEntries",
    ]
  `);
});
