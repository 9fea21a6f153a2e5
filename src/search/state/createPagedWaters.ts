import type { ApolloClient } from '@apollo/client';
import type {
  PaginatedBodiesOfWaterQuery,
  PaginatedBodiesOfWaterQueryVariables,
} from '@libs/data-access/generated/graphql';
import { PAGINATED_BODIES_OF_WATER } from '@libs/data-access/operations/waterLists';

import { handleError } from '@/account/model/handleError';

export type ListVariables = PaginatedBodiesOfWaterQueryVariables;

export interface PagedWaters {
  /** Null until the first answer. */
  listData: NonNullable<PaginatedBodiesOfWaterQuery['bodiesOfWaterPaginated']>['bodies'] | null;
  /** Also before the first request. */
  loadingList: boolean;
}

const freshList = () => ({ page: 1, hasMore: true, bodies: null as PagedWaters['listData'] });

/** A list of waters that grows page by page. After a failure only a fresh list asks again. */
export const createPagedWaters = (client: ApolloClient, show: (list: PagedWaters) => void) => {
  let current = freshList();

  const forget = () => {
    current = freshList();
    show({ listData: null, loadingList: true });
  };

  const load = async (newSortedList: boolean, variables: ListVariables) => {
    if (newSortedList) forget();
    const list = current;
    if (!list.hasMore) return;
    show({ listData: list.bodies, loadingList: true });
    try {
      const { data } = await client.query({
        query: PAGINATED_BODIES_OF_WATER,
        variables: { page: list.page, ...variables },
        fetchPolicy: 'no-cache',
      });
      const answer = data?.bodiesOfWaterPaginated;
      const held = list.bodies ?? [];
      const known = new Set(held.map(({ id }) => id));
      const added = answer?.bodies.filter(({ id }) => !known.has(id)) ?? [];
      list.page = (answer?.page ?? list.page) + 1;
      // A server that repeats itself would be asked for ever.
      list.hasMore = !!answer?.hasNextPage && added.length > 0;
      list.bodies = [...held, ...added];
    } catch (error) {
      handleError(error as Error);
      list.hasMore = false;
      list.bodies = [];
    }
    if (list === current) show({ listData: list.bodies, loadingList: false });
  };

  return { load, forget };
};
