import { CombinedGraphQLErrors } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import {
  INVITE_SHOP_CREW_MEMBER_MUTATION,
  REMOVE_SHOP_CREW_MEMBER_MUTATION,
  RESEND_SHOP_CREW_INVITE_MUTATION,
  SHOP_QUERY,
} from '@libs/data-access/operations/shops';
import { useTell } from '@libs/ui/toasts/useTell';

export interface Invitation {
  email: string;
  firstName?: string;
  lastName?: string;
}

const isConflict = (error: unknown) =>
  CombinedGraphQLErrors.is(error) && error.errors[0]?.extensions?.code === 'CONFLICT';

export const useCrewChanges = (shopId: string) => {
  const client = useApolloClient();
  const tell = useTell(2500);
  return {
    /** A failure is left to the form, which stays open. */
    invite: async (invitation: Invitation) => {
      const { data } = await client.mutate({
        mutation: INVITE_SHOP_CREW_MEMBER_MUTATION,
        variables: { input: { shopId, ...invitation } },
      });
      const member = data?.inviteShopCrewMember;
      if (!member) throw new Error('Invitation failed.');
      client.cache.updateQuery({ query: SHOP_QUERY, variables: { id: shopId } }, (cached) => {
        if (!cached?.shop) return undefined;
        const others = cached.shop.crew.filter(({ id }) => id !== member.id);
        return { ...cached, shop: { ...cached.shop, crew: [...others, member] } };
      });
      tell.success(`Invitation sent to ${invitation.email}`);
    },
    resend: (crewMemberId: string) =>
      void client
        .mutate({ mutation: RESEND_SHOP_CREW_INVITE_MUTATION, variables: { crewMemberId } })
        .then(() => tell.success('Invitation resent'), tell.failure('Could not resend invitation.')),
    remove: (userId: string) =>
      void client.mutate({ mutation: REMOVE_SHOP_CREW_MEMBER_MUTATION, variables: { shopId, userId } }).then(
        // Without a record it has worked, too, but didn't bring what it changed.
        ({ data }) => data?.removeShopCrewMember || void client.refetchQueries({ include: [SHOP_QUERY] }),
        (error) =>
          isConflict(error)
            ? tell.problem("You can't remove the owner. Transfer ownership first.")
            : tell.failure('Could not remove crew member.')(error),
      ),
  };
};
