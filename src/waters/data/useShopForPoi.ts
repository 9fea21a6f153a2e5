import { useQuery } from '@apollo/client/react';
import type { ShopForPoiQuery } from '@libs/data-access/generated/graphql';
import { SHOP_FOR_POI_QUERY } from '@libs/data-access/operations/shops';

export type ShopAtPlace = NonNullable<NonNullable<ShopForPoiQuery['point']>['shop']>;

/** The shop that stands at a place is `point.shop`. Without an id nothing is asked. */
export const useShopForPoi = (poiId: string | null | undefined) =>
  useQuery(SHOP_FOR_POI_QUERY, {
    variables: { poiId: poiId ?? '' },
    skip: !poiId,
    fetchPolicy: 'cache-and-network',
  });
