import { useEffect, useRef } from 'react';

export interface PagedList<Item> {
  items: Item[];
  totalCount: number | null;
  hasMore: boolean;
}

type Paged<Field extends string> = Record<Field, PagedList<{ uuid: string }>>;

interface PagedQuery<Data> {
  data?: Data;
  loading: boolean;
  variables?: object;
  fetchMore: (options: {
    variables: { offset: number };
    updateQuery: (held: Data, answer: { fetchMoreResult: Data }) => Data;
  }) => Promise<unknown>;
}

/** A list that has shifted on the server brings a record twice. */
export const withoutRepeats = <Item extends { uuid: string }>(items: readonly Item[] = []) => [
  ...new Map(items.map((item) => [item.uuid, item])).values(),
];

/** How many there are on the server, or at least here. */
export const countOf = (list?: PagedList<unknown>) => list && (list.totalCount ?? list.items.length);

/**
 * The props by which a list asks for the next page of a query's `field` when its end comes near. The pages are
 * held as they came, so that the offset is the server's: show them `withoutRepeats`.
 */
export const usePaging = <Field extends string, Data extends Paged<Field>>(
  { data, loading, variables, fetchMore }: PagedQuery<Data>,
  field: Field,
) => {
  const isAsking = useRef(false);
  const filter = JSON.stringify(variables);
  const currentFilter = useRef(filter);
  useEffect(() => {
    currentFilter.current = filter;
  }, [filter]);
  const onEndReached = () => {
    const list = data?.[field];
    if (loading || isAsking.current || !list?.hasMore) return;
    isAsking.current = true;
    const offset = list.items.length;
    fetchMore({
      variables: { offset },
      updateQuery: (held, { fetchMoreResult }) => {
        const page = fetchMoreResult?.[field];
        // After a refresh or under another filter the page no longer continues what is held.
        if (!page || currentFilter.current !== filter || held?.[field]?.items.length !== offset) return held;
        return { ...held, [field]: { ...page, items: [...held[field].items, ...page.items] } };
      },
    })
      .catch((error) => console.warn('The next page did not load:', error))
      .finally(() => (isAsking.current = false));
  };
  return { onEndReached, onEndReachedThreshold: 0.5 };
};
