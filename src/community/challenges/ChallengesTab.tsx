import { useQuery } from '@apollo/client/react';
import { GET_GROUP_CHALLENGES } from '@libs/data-access/operations/challenges';
import { CircleButton } from '@libs/ui/buttons/CircleButton';
import { Awaited } from '@libs/ui/display/Awaited';
import { EmptyText } from '@libs/ui/display/EmptyText';
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';

import { useUser } from '@/account/model/UserContext';
import { type Challenge, endsInLabel, splitChallenges } from '@/community/model/challenges';
import { Heading } from '@/community/shared/texts';
import { useRenewed } from '@/community/shared/useRenewed';

import { GroupChallengeCard } from './GroupChallengeCard';

/** The challenges of a group: those that run, those to come and those that are over. */
export const ChallengesTab = ({ groupUuid, isJoined }: { groupUuid: string; isJoined: boolean }) => {
  const navigation = useNavigation();
  const { appUser } = useUser();
  const query = useRenewed(
    useQuery(GET_GROUP_CHALLENGES, {
      variables: { groupUuid, limit: 20, offset: 0 },
      fetchPolicy: 'cache-and-network',
    }),
  );
  const challenges = query.data?.groupChallenges.items;
  const { active, coming, completed } = useMemo(() => splitChallenges(challenges ?? []), [challenges]);

  const cardOf = (challenge: Challenge, verb: string) => ({
    challenge,
    countText: `${challenge.participantCount ?? 0} ${verb}`,
    onPress: () => navigation.navigate('ChallengeDetail', { challengeUuid: challenge.uuid }),
  });
  const grid = (section: Challenge[], verb: string) => (
    <View className="flex-row flex-wrap justify-between gap-y-4">
      {section.map((challenge) => (
        <GroupChallengeCard key={challenge.uuid} variant="grid" {...cardOf(challenge, verb)} />
      ))}
    </View>
  );
  const createButton = isJoined && (
    <CircleButton
      icon="plus"
      accessibilityLabel="Create a challenge"
      onPress={() => navigation.navigate('CreateChallenge', { groupUuid })}
    />
  );

  if (!challenges?.length)
    return (
      <Awaited what="the challenges" query={query}>
        <View className="flex-row items-center justify-center">
          <EmptyText>No challenges yet</EmptyText>
          {createButton}
        </View>
      </Awaited>
    );
  return (
    <>
      {active.length > 0 && <Heading title="Active" note={active.length} />}
      {active.map((challenge) => (
        <GroupChallengeCard
          key={challenge.uuid}
          variant="hero"
          metaText={endsInLabel(challenge.endDate)}
          showRank
          viewerUuid={appUser?.uuid}
          {...cardOf(challenge, 'competing')}
        />
      ))}
      {(coming.length > 0 || isJoined) && (
        <Heading title="Coming Up" note={coming.length}>
          {createButton}
        </Heading>
      )}
      {coming.length > 0 && grid(coming, 'competing')}
      {completed.length > 0 && <Heading title="Completed" note={completed.length} />}
      {completed.length > 0 && grid(completed, 'competed')}
    </>
  );
};
