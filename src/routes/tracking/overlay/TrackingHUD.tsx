import { navigateToDashboardMap } from '@libs/common/app/dashboardNavigation';
import { Pressable, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTrackingSession } from '@/routes/tracking/TrackingProvider';
import { useTrackingTexts } from '@/routes/tracking/useTrackingTimer';

import { StatusDot } from './StatusDot';

const TAB_BAR_HEIGHT = 56;

/**
 * For the other tabs: a recording is under way, and this leads back to it. No screen shows it: a recording is seen
 * on the map alone, in `TrackingOverlay`.
 */
export const TrackingHUD = () => {
  const state = useTrackingSession((session) => session.state);
  const { elapsedTime, distance } = useTrackingTexts();
  const { bottom } = useSafeAreaInsets();
  if (state !== 'RECORDING' && state !== 'PAUSED') return null;
  const isRecording = state === 'RECORDING';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Return to route tracking"
      onPress={() => navigateToDashboardMap()}
      className="absolute inset-x-4 min-h-12 flex-row items-center gap-3 rounded-full bg-background-neutral-01 px-4 shadow-md active:opacity-70"
      style={{ bottom: TAB_BAR_HEIGHT + bottom + 8 }}
    >
      <StatusDot
        isRecording={isRecording}
        className={isRecording ? 'bg-background-danger-03' : 'bg-background-warning-03'}
      />
      <Text className="font-primary-700 text-16 text-text-neutral-01">{elapsedTime}</Text>
      <Text className="flex-1 font-primary-700 text-16 text-text-neutral-01">{distance}</Text>
      <Text className="font-secondary-500 text-13 text-text-neutral-03">Tap to return</Text>
    </Pressable>
  );
};
