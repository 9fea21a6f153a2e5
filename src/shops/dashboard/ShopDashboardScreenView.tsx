import type { ShopCrewRole } from '@libs/data-access/generated/graphql';
import { PullToRefresh } from '@libs/ui/display/PullToRefresh';
import { ScrollView } from 'react-native';

import type { CrewMember, Shop, ShopWater } from '@/shops/model/records';

import { CrewMembersSection } from './CrewMembersSection';
import { EmbedWidgetCard } from './EmbedWidgetCard';
import { RecentReportsList } from './RecentReportsList';
import { ShopDashboardHeader } from './ShopDashboardHeader';
import { WaterbodiesSection } from './WaterbodiesSection';

interface Props {
  shop: Shop;
  /** The owner runs the shop; owner and crew write its reports; all others only look. */
  role: ShopCrewRole | null;
  currentUserId?: string;
  onRefresh: () => Promise<unknown>;
  onEditPress: () => void;
  onAddWaterbodyPress: () => void;
  onRemoveWaterbody: (water: ShopWater) => void;
  onInviteCrewPress: () => void;
  onRemoveCrew: (member: CrewMember) => void;
  onResendCrewInvite: (crewMemberId: string) => void;
  onAddReportPress: () => void;
  onReportPress: (reportId: string) => void;
  onShowAllReportsPress: () => void;
}

export const ShopDashboardScreenView = ({ shop, role, currentUserId, ...actions }: Props) => {
  const isOwner = role === 'OWNER';
  return (
    <ScrollView
      tabIndex={0}
      contentContainerClassName="w-full max-w-180 gap-5 self-center p-4 pb-8"
      refreshControl={<PullToRefresh onRefresh={actions.onRefresh} />}
    >
      <ShopDashboardHeader shop={shop} isOwner={isOwner} onEditPress={actions.onEditPress} />
      <WaterbodiesSection
        waterbodies={shop.waterbodies}
        isOwner={isOwner}
        onAddPress={actions.onAddWaterbodyPress}
        onRemove={actions.onRemoveWaterbody}
      />
      <CrewMembersSection
        crew={shop.crew}
        isOwner={isOwner}
        isCrewHidden={role === 'CREW' && shop.crew.length === 0}
        currentUserId={currentUserId}
        onInvitePress={actions.onInviteCrewPress}
        onRemove={actions.onRemoveCrew}
        onResendInvite={actions.onResendCrewInvite}
      />
      {isOwner && <EmbedWidgetCard shopSlug={shop.slug} />}
      <RecentReportsList
        reports={shop.reports}
        canAuthorReports={!!role}
        onAddReportPress={actions.onAddReportPress}
        onReportPress={actions.onReportPress}
        onShowAllPress={actions.onShowAllReportsPress}
      />
    </ScrollView>
  );
};
