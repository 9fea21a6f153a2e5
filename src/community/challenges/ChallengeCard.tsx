import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import {
  type Challenge,
  formatDateRange,
  hasEnded,
  metricLabel,
  shortUnit,
  withUnit,
} from '@/community/model/challenges';
import { Card } from '@/community/shared/Card';
import { Badge, Caption, Fact, Title } from '@/community/shared/texts';

import { ChallengeProgress } from './ChallengeProgress';

/**
 * A challenge in a list, with the user's progress. No screen shows it: a group lists its challenges as
 * `GroupChallengeCard`.
 */
export const ChallengeCard = ({ challenge }: { challenge: Challenge }) => {
  const navigation = useNavigation();
  const { uuid, title, description, goal, myProgress, waterbodyName } = challenge;
  const unit = shortUnit(challenge.unit);
  const isOver = hasEnded(challenge);
  return (
    <Card
      accessibilityLabel={`Challenge: ${title}`}
      onPress={() => navigation.navigate('ChallengeDetail', { challengeUuid: uuid })}
      className="w-full gap-3 rounded-2xl bg-background-neutral-02 p-4"
    >
      <View className="flex-row items-start gap-2">
        <View className="flex-1 gap-1">
          <Title>{title}</Title>
          {!!description && <Caption lines={2}>{description}</Caption>}
        </View>
        {myProgress?.completedAt ? (
          <Badge className="bg-background-accent-04 text-text-accent-on-accent-04">Complete</Badge>
        ) : (
          isOver && <Badge>Ended</Badge>
        )}
      </View>
      <View className="flex-row flex-wrap gap-x-4 gap-y-1">
        <Fact icon="bullseye">{`${metricLabel(challenge.metric)}${goal ? ` · ${withUnit(goal, unit)}` : ''}`}</Fact>
        <Fact icon="calendar">{formatDateRange(challenge, 'MMM d')}</Fact>
        <Fact icon="users">{challenge.participantCount ?? 0}</Fact>
        {!!waterbodyName && (
          <Fact icon="water" className="text-text-accent-01">
            {waterbodyName}
          </Fact>
        )}
      </View>
      <ChallengeProgress challenge={challenge} unit={unit} />
      {!myProgress && !isOver && (
        <Caption className="text-text-accent-01">Tap to join this challenge</Caption>
      )}
    </Card>
  );
};
