import { MaterialIcon } from '@libs/ui/icons';
import { useTell } from '@libs/ui/toasts/useTell';
import { Pressable, View } from 'react-native';

import { CurrentConditions, useForecast } from '@/conditions';
import { type FollowedCondition, positionOfCondition, titleOfItem } from '@/myWaters/model/items';
import { useUnfollowPoint } from '@/myWaters/model/useFollowing';

import { CardTitle } from './CardTitle';

interface Props {
  conditionPoint: FollowedCondition;
  onEdit: () => void;
}

/** The weather at a followed point. */
export const SavedConditionCard = ({ conditionPoint, onEdit }: Props) => {
  const { hours } = useForecast(positionOfCondition(conditionPoint));
  const { unfollow, isUnfollowing } = useUnfollowPoint();
  const { problem } = useTell();
  return (
    <View className="rounded-xl border border-border-neutral-04">
      <View className="flex-row items-start gap-3 px-3 pt-3">
        <CardTitle item={conditionPoint} onPress={onEdit} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`Remove ${titleOfItem(conditionPoint)}`}
          disabled={isUnfollowing}
          hitSlop={10}
          onPress={() =>
            void unfollow(conditionPoint.uuid).catch(() => problem("Couldn't remove condition."))
          }
          className="active:opacity-50"
        >
          <MaterialIcon
            name="highlight-remove"
            size={20}
            className={isUnfollowing ? 'text-text-neutral-04' : 'text-text-neutral-02'}
          />
        </Pressable>
      </View>
      <CurrentConditions condensed forecastData={hours} />
    </View>
  );
};
