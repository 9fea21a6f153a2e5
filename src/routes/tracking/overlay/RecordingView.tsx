import { cn } from '@libs/ui/cn';
import { Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTrackingTexts } from '@/routes/tracking/useTrackingTimer';

import { RoundButton } from './RoundButton';
import { StatusDot } from './StatusDot';
import { TrackingStatsBar } from './TrackingStatsBar';

/** The map stays in use around it. */
export const RecordingView = ({ onPause }: { onPause: () => void }) => {
  const { top } = useSafeAreaInsets();
  const isNarrow = useWindowDimensions().width < 380;
  return (
    <View
      pointerEvents="box-none"
      className="absolute inset-0 items-center justify-between pb-4"
      style={{ paddingTop: top + 8 }}
    >
      <View className="min-h-11 min-w-48 flex-row items-center justify-center gap-2 rounded-full bg-background-neutral-01 px-4 shadow-md">
        <StatusDot isRecording className="bg-[#ef4444]" />
        <Text className="font-primary-600 text-15 text-text-neutral-01">Recording</Text>
      </View>
      <View
        className={cn(
          'flex-row items-center gap-2 rounded-full bg-background-neutral-01 p-2 shadow-md',
          // Clear of the locate button.
          isNarrow && 'ml-14',
        )}
      >
        <TrackingStatsBar {...useTrackingTexts()} />
        <RoundButton
          icon="pause"
          accessibilityLabel="Pause route tracking"
          className="size-12 bg-[#ef4444]"
          onPress={onPause}
        />
      </View>
    </View>
  );
};
