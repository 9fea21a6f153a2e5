import { skipToken, useQuery } from '@apollo/client/react';
import { MY_SHOPS_QUERY, SHOP_QUERY } from '@libs/data-access/operations/shops';

import { useUser } from '@/account/model/UserContext';

import type { Shop } from './records';

/** A shop as its staff sees it. */
export const useShop = (id: string | undefined, fetchPolicy: 'cache-first' | 'cache-and-network') => {
  const { data, ...query } = useQuery(SHOP_QUERY, id ? { variables: { id }, fetchPolicy } : skipToken);
  return { shop: data?.shop ?? undefined, query };
};

/** The shops in which the user is owner or crew. */
export const useMyShops = () => {
  const { data, loading, error, refetch } = useQuery(MY_SHOPS_QUERY, {
    skip: !useUser().isLoggedIn,
    fetchPolicy: 'cache-and-network',
  });
  return { shops: data?.myShops ?? [], loading, error, refetch };
};

export const useShopRole = (shop: Pick<Shop, 'id' | 'crew'> | undefined, userId: string | undefined) => {
  const { shops } = useMyShops();
  if (!shop || !userId) return null;
  const member = shop.crew.find(({ user }) => user && String(user.id) === userId);
  if (member) return member.role;
  // The server shows the crew to owners only.
  return shops.some(({ id }) => String(id) === String(shop.id)) ? 'CREW' : null;
};
