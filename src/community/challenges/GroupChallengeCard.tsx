import { skipToken, useQuery } from '@apollo/client/react';
import { GET_CHALLENGE_LEADERBOARD } from '@libs/data-access/operations/challenges';
import { View } from 'react-native';

import { type Challenge, ordinal } from '@/community/model/challenges';
import { Card } from '@/community/shared/Card';
import { Picture } from '@/community/shared/Picture';
import { Caption, Fact, Title } from '@/community/shared/texts';
import { useWaterPicture } from '@/community/shared/useWaterPicture';

interface Props {
  challenge: Challenge;
  variant: 'hero' | 'grid';
  /** Under the title of the large card. */
  metaText?: string;
  countText: string;
  /** Looks up where the user of `viewerUuid` stands. */
  showRank?: boolean;
  viewerUuid?: string | null;
  onPress: () => void;
}

export const GroupChallengeCard = ({
  challenge: { uuid, title, waterbodyId },
  variant,
  metaText,
  countText,
  showRank = false,
  viewerUuid,
  onPress,
}: Props) => {
  const picture = useWaterPicture({ id: waterbodyId });
  const { data } = useQuery(
    GET_CHALLENGE_LEADERBOARD,
    showRank && viewerUuid
      ? { variables: { challengeUuid: uuid, limit: 100 }, fetchPolicy: 'cache-and-network' }
      : skipToken,
  );
  const rank = data?.challengeLeaderboard.find(({ appUser }) => appUser?.uuid === viewerUuid)?.rank;

  if (variant !== 'hero')
    return (
      <Card accessibilityLabel={`Challenge: ${title}`} onPress={onPress} className="w-[48%]">
        <Picture uri={picture} icon="trophy" className="h-27.5 w-full rounded-2xl shadow-sm" />
        <View className="gap-0.5">
          <Title>{title}</Title>
          <Caption>{countText}</Caption>
        </View>
      </Card>
    );
  return (
    <Card
      accessibilityLabel={`Challenge: ${title}${rank ? `, currently ${ordinal(rank)}` : ''}`}
      onPress={onPress}
    >
      <Picture uri={picture} icon="trophy" iconSize={40} className="h-45 w-full rounded-2xl shadow-sm" />
      <View className="flex-row gap-3">
        <View className="flex-1 gap-0.5">
          <Title>{title}</Title>
          {!!metaText && <Caption>{metaText}</Caption>}
        </View>
        <View className="items-end justify-end gap-0.5">
          {!!rank && (
            <Fact icon="ranking-star" className="text-text-accent-01">{`Currently ${ordinal(rank)}`}</Fact>
          )}
          <Caption>{countText}</Caption>
        </View>
      </View>
    </Card>
  );
};
