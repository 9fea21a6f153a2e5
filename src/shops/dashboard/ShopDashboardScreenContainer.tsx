import { qmAmpli } from '@libs/data-access/ampli';
import { HeaderButton } from '@libs/ui/buttons/HeaderButton';
import { FontAwesome } from '@libs/ui/icons';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useThemeColors } from '@libs/ui/UiKit';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';

import { useUser } from '@/account/model/UserContext';
import { WaterbodyAttachModal } from '@/journal';
import { getDisplayName } from '@/shops/model/formats';
import type { CrewMember, ShopWater } from '@/shops/model/records';
import { useShopParams } from '@/shops/model/routes';
import { useShop, useShopRole } from '@/shops/model/useShop';
import { MissingShop } from '@/shops/parts/MissingShop';
import { OfflineLine } from '@/shops/parts/OfflineLine';

import { InviteCrewMemberModal } from './InviteCrewMemberModal';
import { ShopDashboardScreenView } from './ShopDashboardScreenView';
import { useCrewChanges } from './useCrewChanges';
import { useWaterChanges } from './useWaterChanges';

/** What waits for the owner's yes. */
interface Removal {
  question: string;
  consequence: string;
  run: () => void;
}

/** Where a shop's staff look after it. */
export const ShopDashboardScreenContainer = () => {
  const { shopId = '' } = useShopParams<'ShopDashboard'>();
  const navigation = useNavigation();
  const colors = useThemeColors();
  const { shop, query } = useShop(shopId, 'cache-and-network');
  const currentUserId = useUser().appUser?.id?.toString();
  const role = useShopRole(shop, currentUserId);
  const waters = useWaterChanges(shopId);
  const crew = useCrewChanges(shopId);
  const [modal, setModal] = useState<'addWater' | 'invite'>();
  const [removal, setRemoval] = useState<Removal>();

  const { name, uuid } = shop ?? {};
  useLayoutEffect(() => {
    const edit = () => navigation.navigate('EditShop', { shopId });
    navigation.setOptions({
      ...(name && { title: name }),
      headerRight:
        role === 'OWNER'
          ? () => (
              <HeaderButton accessibilityLabel="Edit shop profile" onPress={edit}>
                <FontAwesome name="pen" size={16} className="text-icon-neutral-02" />
              </HeaderButton>
            )
          : undefined,
    });
  }, [navigation, shopId, name, role]);
  useEffect(() => {
    if (uuid && role) qmAmpli.shopDashboardViewed({ shop_uuid: uuid, user_role: role });
  }, [uuid, role]);

  if (!shop || query.error) return <MissingShop query={query} />;

  const askToRemoveWater = (water: ShopWater) =>
    setRemoval({
      question: 'Remove waterbody?',
      consequence: `${water.name || 'this waterbody'} will no longer be in this shop's coverage.`,
      run: () => waters.remove(String(water.id)),
    });
  const askToRemoveMember = ({ user, inviteEmail }: CrewMember) => {
    const who = getDisplayName(user?.firstName, user?.lastName, inviteEmail || 'this crew member');
    setRemoval({
      question: 'Remove crew member?',
      consequence: `${who} will lose access to post reports under this shop.`,
      run: () => crew.remove(String(user?.id)),
    });
  };
  // An invitation may succeed after its form was closed and another modal opened.
  const close = (which: typeof modal) => () => setModal((open) => (open === which ? undefined : open));

  return (
    <>
      {role === 'OWNER' && <OfflineLine />}
      <ShopDashboardScreenView
        shop={shop}
        role={role}
        currentUserId={currentUserId}
        onRefresh={query.refetch}
        onEditPress={() => navigation.navigate('EditShop', { shopId })}
        onAddWaterbodyPress={() => setModal('addWater')}
        onRemoveWaterbody={askToRemoveWater}
        onInviteCrewPress={() => setModal('invite')}
        onRemoveCrew={askToRemoveMember}
        onResendCrewInvite={crew.resend}
        onAddReportPress={() => navigation.navigate('ShopReportEditor', { shopId })}
        onReportPress={(reportId) => navigation.navigate('ShopReportEditor', { shopId, reportId })}
        onShowAllReportsPress={() =>
          navigation.navigate('ShopAllReports', { shopId, canAuthorReports: !!role })
        }
      />
      <WaterbodyAttachModal visible={modal === 'addWater'} onClose={close('addWater')} onPick={waters.add} />
      {modal === 'invite' && <InviteCrewMemberModal onClose={close('invite')} onSubmit={crew.invite} />}
      {removal && (
        <ActionModal
          headerText={removal.question}
          subHeaderText={removal.consequence}
          closeText="Cancel"
          confirmText="Remove"
          confirmButtonColor={colors['text-danger-01']}
          handleClose={() => setRemoval(undefined)}
          handleConfirm={() => {
            setRemoval(undefined);
            removal.run();
          }}
        />
      )}
    </>
  );
};
