import { Button } from '@libs/ui/Button';
import { FontAwesome } from '@libs/ui/icons';
import { useEffect } from 'react';
import { Text, View } from 'react-native';

import { useTrackingTexts } from '@/routes/tracking/useTrackingTimer';

import { StatusDot } from './StatusDot';
import { TrackingStatsBar } from './TrackingStatsBar';

/** From the lower edge. */
const MARGIN = 16;

interface Props {
  isSaving: boolean;
  onResume: () => void;
  onSave: () => void;
  onDiscard: () => void;
  /** How far up from the lower edge it reaches, and 0 once it is gone. */
  onCover?: (height: number) => void;
}

export const PausedCard = ({ isSaving, onResume, onSave, onDiscard, onCover }: Props) => {
  useEffect(() => () => onCover?.(0), [onCover]);
  return (
    <View
      className="absolute inset-x-4 gap-3 rounded-2xl bg-background-neutral-01 p-4 shadow-md"
      style={{ bottom: MARGIN }}
      onLayout={({ nativeEvent }) => onCover?.(MARGIN + nativeEvent.layout.height)}
    >
      <View className="flex-row items-center justify-center gap-2">
        <StatusDot isRecording={false} className="bg-[#facc15]" />
        <Text className="font-primary-600 text-15 text-text-neutral-01">Paused</Text>
      </View>
      <TrackingStatsBar {...useTrackingTexts()} />
      <Button size="large" accessibilityLabel="Resume route tracking" disabled={isSaving} onPress={onResume}>
        <Button.Icon icon={(icon) => <FontAwesome {...icon} name="play" />} />
        <Button.Text>Resume Tracking</Button.Text>
      </Button>
      <View className="flex-row gap-3">
        <Button
          colorScheme="secondary"
          className="flex-1"
          accessibilityLabel="Save tracked route. This will stop tracking."
          disabled={isSaving}
          onPress={onSave}
        >
          {isSaving && <Button.ActivityIndicator />}
          {!isSaving && <Button.Icon icon={(icon) => <FontAwesome {...icon} name="floppy-disk" />} />}
          {!isSaving && <Button.Text>Save Route</Button.Text>}
        </Button>
        <Button
          variant="subtle-01"
          className="flex-1"
          accessibilityLabel="Discard tracked route"
          disabled={isSaving}
          onPress={onDiscard}
        >
          <Button.Icon icon={(icon) => <FontAwesome {...icon} name="trash-can" />} />
          <Button.Text>Discard</Button.Text>
        </Button>
      </View>
    </View>
  );
};
