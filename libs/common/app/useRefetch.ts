import { useApolloClient } from '@apollo/client/react';

/**
 * Asks again for what open screens show of some operations, whatever their variables. Screens that open later
 * ask by themselves. Never fails: the write before it has succeeded.
 */
export const useRefetch = () => {
  const client = useApolloClient();
  return (...operationNames: string[]) =>
    Promise.allSettled(
      [...client.getObservableQueries('active')]
        .filter(({ queryName = '' }) => operationNames.includes(queryName))
        .map((query) => query.refetch()),
    );
};
