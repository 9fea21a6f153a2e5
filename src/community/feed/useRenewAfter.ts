import type { TypedDocumentNode } from '@apollo/client';
import type { useQuery } from '@apollo/client/react';
import { useRefetchAfter } from '@libs/common/app/useRefetchAfter';
import { useCallback } from 'react';

import type { PagedList } from '@/community/model/paging';

interface PageVariables {
  limit?: number | null;
  offset?: number | null;
}

/**
 * Renews a feed once the server has taken one of these writes. All pages that are held are asked for: who has scrolled
 * down would lose their place to each trip that they save.
 */
export const useRenewAfter = <
  Field extends string,
  Data extends Record<Field, PagedList<unknown>>,
  Variables extends PageVariables,
>(
  writes: readonly string[],
  document: TypedDocumentNode<Data, Variables>,
  { client, observable }: Pick<useQuery.Result<Data, Variables>, 'client' | 'observable'>,
  field: Field,
) => {
  const renew = useCallback(async () => {
    const asked = observable.variables;
    const itemsHeld = () => (observable.getCurrentResult().data as Data | undefined)?.[field]?.items ?? [];
    const limit = itemsHeld().length;
    if (limit <= (asked.limit ?? 0)) return void (await observable.refetch());
    const variables = { ...asked, limit };
    const { data } = await client.query({ query: document, variables, fetchPolicy: 'no-cache' });
    // The cache may have one feed for all filters, and its user may have chosen others meanwhile.
    if (!data || JSON.stringify(observable.variables) !== JSON.stringify(asked)) return;
    const renewed = (data as Data)[field];
    // Or they have scrolled on, to a page that stays.
    const items = [...renewed.items, ...itemsHeld().slice(limit)];
    client.writeQuery({
      query: document,
      variables: asked,
      data: { [field]: { ...renewed, items } } as unknown as Data,
    });
  }, [client, observable, document, field]);
  useRefetchAfter(writes, renew);
};
