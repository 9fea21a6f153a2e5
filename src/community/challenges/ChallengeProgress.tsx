import { ProgressBar } from '@libs/ui/display/ProgressBar';
import { View } from 'react-native';

import { type Challenge, formatTotal, progressPercent, withUnit } from '@/community/model/challenges';
import { Title } from '@/community/shared/texts';

/** How far the user has come: "12.5 / 50 mi". Nothing without a goal, or for who hasn't joined. */
export const ChallengeProgress = ({ challenge, unit }: { challenge: Challenge; unit: string | null }) => {
  const { goal, metric, myProgress } = challenge;
  if (!myProgress || goal === null) return null;
  const percent = progressPercent(challenge);
  return (
    <View className="gap-2">
      <View className="flex-row justify-between gap-2">
        <Title className="text-14">{`${formatTotal(metric, myProgress.currentValue)} / ${withUnit(goal, unit)}`}</Title>
        <Title className="text-14 text-text-accent-01">{`${percent}%`}</Title>
      </View>
      <ProgressBar
        progress={percent}
        accessibilityLabel="Progress"
        className="mx-0 h-2 bg-background-neutral-04"
      />
    </View>
  );
};
