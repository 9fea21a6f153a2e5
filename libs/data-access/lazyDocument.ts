import { type DocumentNode, Kind, parse } from 'graphql';

/** A document that is parsed when it is first read. The generated code calls this: see codegen.ts. */
export const lazyDocument = (text: string): DocumentNode => {
  let parsed: DocumentNode | undefined;
  return {
    kind: Kind.DOCUMENT,
    get definitions() {
      parsed ??= parse(text, { noLocation: true });
      return parsed.definitions;
    },
  };
};
