import type { TypedDocumentNode } from '@apollo/client';

/** The same operation without its name on the wire; the name only serves to generate its types. */
export const anonymous = <Result, Variables>(document: TypedDocumentNode<Result, Variables>) =>
  ({
    ...document,
    definitions: document.definitions.map((definition) =>
      definition.kind === 'OperationDefinition' ? { ...definition, name: undefined } : definition,
    ),
  }) as TypedDocumentNode<Result, Variables>;
