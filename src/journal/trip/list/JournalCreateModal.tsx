import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { View } from 'react-native';

import { CardModal } from '@/journal/trip/shared/CardModal';
import { Heading, Muted } from '@/journal/trip/shared/controls';
import { NewRouteAction } from '@/journal/trip/shared/rows';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  onPickSavedRoute: () => void;
  onMeasureNewRoute: () => void;
  onTrackNewRoute: () => void;
  onStartBlank: () => void;
}

/** The four ways to begin a trip. */
export const JournalCreateModal = ({ isOpen, onClose, ...ways }: Props) => {
  const canTrack = useAmplitudeFeatureFlag('route-tracking', true);
  const choose = (way: () => void) => () => {
    onClose();
    requestAnimationFrame(() => way());
  };
  return (
    <CardModal
      visible={isOpen}
      onClose={onClose}
      label="New entry"
      dismissLabel="Dismiss new entry"
      className="pb-2"
    >
      <View className="gap-1 px-4 pt-5 pb-2">
        <Heading className="text-20">New entry</Heading>
        <Muted>How do you want to start?</Muted>
      </View>
      <NewRouteAction
        icon="route"
        label="Pick a saved route"
        subtitle="Use a previously tracked or measured route"
        onPress={choose(ways.onPickSavedRoute)}
      />
      <NewRouteAction
        icon="ruler-horizontal"
        label="Measure a new route"
        subtitle="Draw the route on the map first"
        onPress={choose(ways.onMeasureNewRoute)}
      />
      <NewRouteAction
        icon="location-arrow"
        label="Track a new route"
        subtitle={canTrack ? 'Record your paddle live with GPS' : 'Tracking unavailable'}
        disabled={!canTrack}
        onPress={choose(ways.onTrackNewRoute)}
      />
      <NewRouteAction
        icon="pen-to-square"
        label="Start a blank entry"
        subtitle="Add details now, link a route later"
        onPress={choose(ways.onStartBlank)}
      />
    </CardModal>
  );
};
