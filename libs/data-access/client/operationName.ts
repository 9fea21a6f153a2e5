import { type DocumentNode, getOperationAST } from 'graphql';

export const operationName = (document: DocumentNode) => getOperationAST(document)?.name?.value ?? '';
