import { skipToken, useQuery } from '@apollo/client/react';
import { SHOP_REPORTS_LIST_QUERY } from '@libs/data-access/operations/shops';
import { useRef, useState } from 'react';

const PAGE_SIZE = 10;

/** All of a shop's reports, page by page. */
export const useShopReports = (shopId: string | undefined) => {
  const { data, fetchMore, ...query } = useQuery(
    SHOP_REPORTS_LIST_QUERY,
    shopId
      ? { variables: { shopId, limit: PAGE_SIZE, offset: 0 }, fetchPolicy: 'cache-and-network' }
      : skipToken,
  );
  const reports = data?.shop?.reports ?? [];
  // By the size of the last page as it came: the list's own length changes when a report is deleted.
  const [isLastPageFull, setLastPageFull] = useState<boolean>();
  if (isLastPageFull === undefined && data && !query.loading) setLastPageFull(reports.length >= PAGE_SIZE);
  // What others publish meanwhile pushes listed reports into the next page.
  const repeats = useRef(0);

  const loadMore = () => {
    if (query.loading || !isLastPageFull) return;
    fetchMore({
      variables: { offset: reports.length + repeats.current },
      updateQuery: (shown, { fetchMoreResult: { shop } }) => {
        if (!shown.shop || !shop) return shown;
        const listed = new Set(shown.shop.reports.map(({ id }) => id));
        const others = shop.reports.filter(({ id }) => !listed.has(id));
        repeats.current += shop.reports.length - others.length;
        return { ...shown, shop: { ...shown.shop, reports: [...shown.shop.reports, ...others] } };
      },
    }).then(
      (page) => setLastPageFull(page.data?.shop?.reports.length === PAGE_SIZE),
      // The list stays, and asks again when its end is next reached.
      () => undefined,
    );
  };

  return {
    shopUuid: data?.shop?.uuid,
    reports,
    query,
    hasMore: !!isLastPageFull,
    loadMore,
  };
};
