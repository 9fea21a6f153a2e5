import { useMutation, useQuery } from '@apollo/client/react';
import { useWrite } from '@libs/common/app/useWrite';
import { miToKm } from '@libs/common/format/conversions';
import { paddlerName } from '@libs/common/format/texts';
import { useUnits } from '@libs/common/units/useUnits';
import type { GetGroupLeaderboardQuery } from '@libs/data-access/generated/graphql';
import { GET_GROUP_LEADERBOARD } from '@libs/data-access/operations/challenges';
import { INVITE_TO_GROUP } from '@libs/data-access/operations/paddleGroups';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { cn } from '@libs/ui/cn';
import { Awaited } from '@libs/ui/display/Awaited';
import { DividerSmall } from '@libs/ui/display/Dividers';
import { useState } from 'react';
import { View } from 'react-native';

import { FilterSheet } from '@/community/shared/FilterSheet';
import { PersonAvatar } from '@/community/shared/PersonRow';
import { PillChoices } from '@/community/shared/Pill';
import { Badge, Heading, Title } from '@/community/shared/texts';
import { useRenewed } from '@/community/shared/useRenewed';

type GroupLeaderboardEntry = GetGroupLeaderboardQuery['groupLeaderboard'][number];

const timeframes = [
  { value: 'all_time', label: 'All time', inHeading: 'all time' },
  { value: 'month', label: 'Month', inHeading: 'this month' },
  { value: 'week', label: 'Week', inHeading: 'this week' },
];
const metrics = [
  { value: 'distance', label: 'Distance' },
  { value: 'unique_waters', label: 'Most waters' },
];
const unfiltered = { metric: 'distance', timeframe: 'all_time' };

const formatValue = (entry: GroupLeaderboardEntry, metric: string, isMetric: boolean) => {
  if (metric !== 'distance') return String(entry.uniqueWaters ?? 0);
  const miles = Number(entry.totalDistance) || 0;
  return isMetric ? `${miToKm(miles).toFixed(1)} km` : `${miles.toFixed(1)} mi`;
};

const InviteLink = ({ groupUuid, guest }: { groupUuid: string; guest: GroupLeaderboardEntry }) => {
  const [sendInvite] = useMutation(INVITE_TO_GROUP);
  const { write } = useWrite({ say: (text) => showAlert('Error', text) });
  const name = paddlerName(guest);
  const invite = async () => {
    await sendInvite({ variables: { groupUuid, targetUserUuid: guest.userUuid } });
    void showAlert('Invite Sent', `${name} has been invited to join this group.`);
  };
  return (
    <TextLink
      label="Invite"
      accessibilityLabel={`Invite ${name} to group`}
      onPress={() => write(invite, 'Could not send invite. Please try again.')}
    />
  );
};

/** Who in and around a group has paddled the most. */
export const LeaderboardCard = ({ groupUuid }: { groupUuid: string }) => {
  const isMetric = useUnits().system === 'metric';
  const [filters, setFilters] = useState(unfiltered);
  const [isFiltering, setFiltering] = useState(false);
  const query = useRenewed(
    useQuery(GET_GROUP_LEADERBOARD, {
      variables: { groupUuid, ...filters, limit: 25 },
      fetchPolicy: 'cache-and-network',
    }),
  );
  const entries = query.data?.groupLeaderboard ?? [];
  return (
    <View className="gap-1">
      <Heading
        title={metrics.find(({ value }) => value === filters.metric)!.label}
        note={timeframes.find(({ value }) => value === filters.timeframe)!.inHeading}
      >
        <CircleButton
          icon="filter"
          accessibilityLabel="Leaderboard filters"
          onPress={() => setFiltering(true)}
        />
      </Heading>
      {entries.length === 0 && (
        <Awaited what="the rankings" query={query}>
          No activity yet
        </Awaited>
      )}
      {entries.map((entry, index) => (
        <View key={entry.userUuid} className="min-h-13 flex-row items-center gap-2.5">
          <Title
            className={cn(
              'min-w-5 text-center font-primary-700',
              index < 3 ? 'text-text-accent-01' : 'text-text-neutral-03',
            )}
          >
            {index + 1}
          </Title>
          <PersonAvatar person={entry} />
          <View className="flex-1 flex-row flex-wrap items-center gap-x-2">
            <Title className="shrink">{paddlerName(entry)}</Title>
            {entry.isMember === false && <Badge className="px-2 py-0.5">Guest</Badge>}
          </View>
          <Title className="text-14">{formatValue(entry, filters.metric, isMetric)}</Title>
          {entry.isMember === false && <InviteLink groupUuid={groupUuid} guest={entry} />}
        </View>
      ))}
      <FilterSheet
        visible={isFiltering}
        title="Leaderboard filters"
        onReset={() => setFilters(unfiltered)}
        onClose={() => setFiltering(false)}
      >
        <PillChoices
          choices={timeframes}
          value={filters.timeframe}
          onChange={(timeframe) => setFilters({ ...filters, timeframe })}
        />
        <DividerSmall />
        <Title>Type</Title>
        <PillChoices
          choices={metrics}
          value={filters.metric}
          onChange={(metric) => setFilters({ ...filters, metric })}
        />
      </FilterSheet>
    </View>
  );
};
