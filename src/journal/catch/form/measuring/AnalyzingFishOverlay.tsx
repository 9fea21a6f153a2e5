import { platformName } from '@libs/platform/device/platformName';
import { CloseButton } from '@libs/ui/buttons/CloseButton';
import { BlurredBackground } from '@libs/ui/display/BlurredBackground';
import { SpokenText } from '@libs/ui/display/SpokenText';
import { Button, cn, IonIcon, useColor } from '@libs/ui/UiKit';
import { useDebouncedValue } from '@libs/ui/useDebouncedValue';
import { useProgress } from '@libs/ui/useProgress';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import type { EntryState } from '@/journal/catch/form/state/createEntryStore';
import { useJournalEntryForm } from '@/journal/catch/form/state/JournalEntryFormProvider';

import type { FishMeasuringResponse } from './fishMeasuringResponse';
import { ProgressRing } from './ProgressRing';

const FADE = 400;
const message = 'text-center font-secondary-600 text-sm text-text-neutral-01';

const whyNothing = (answer: FishMeasuringResponse | null) => {
  if (answer?.eye_ratio_error)
    return "We couldn't estimate size from this photo. Try another where the fish's eye is clearly visible.";
  if (answer?.species_error)
    return "We couldn't confidently identify the fish. Try a clearer photo from the side.";
  return 'Something went wrong. Please try again.';
};

interface ProblemProps {
  text: string;
  isHopeless: boolean;
  onRetry: () => void;
  onClose: () => void;
  onLearnMore: () => void;
}

const Problem = ({ text, isHopeless, onRetry, onClose, onLearnMore }: ProblemProps) => (
  <>
    <CloseButton accessibilityLabel="Dismiss" onClose={onClose} />
    <IonIcon name="warning" size={40} className="text-icon-danger-02" />
    <SpokenText className={message}>
      {isHopeless ? 'Still not working? You can always log this manually below or try another photo.' : text}
    </SpokenText>
    <Button variant="danger-01" onPress={isHopeless ? onClose : onRetry}>
      {!isHopeless && <Button.Icon icon={(icon) => <IonIcon {...icon} name="refresh" />} />}
      <Button.Text>{isHopeless ? 'Close' : 'Retry'}</Button.Text>
    </Button>
    {!isHopeless && (
      <Pressable accessibilityRole="link" hitSlop={12} onPress={onLearnMore}>
        <Text className={cn(message, 'underline')}>Learn more about photo requirements</Text>
      </Pressable>
    )}
  </>
);

const Content = ({ onLearnMore }: { onLearnMore: () => void }) => {
  const scan = useJournalEntryForm((state) => state);
  const actions = { onRetry: scan.retryMeasuring, onLearnMore };
  if (scan.fishMeasuringError)
    return (
      <Problem
        {...actions}
        text={scan.fishMeasuringError}
        isHopeless={scan.maxMeasuringRetriesReached}
        onClose={scan.resetFishMeasuringState}
      />
    );
  if (scan.measuringFish)
    return (
      <>
        <Text className="font-primary-700 text-md text-text-neutral-01">Analyzing your fish...</Text>
        <ProgressRing percent={scan.fishMeasuringProgress} label="Scan" />
        <Text className={message}>
          Identifying species, fish size, and other details for your journal entry.
        </Text>
      </>
    );
  return (
    scan.showMeasuringStatus && (
      <Problem
        {...actions}
        text={whyNothing(scan.fishMeasuringResponse)}
        isHopeless={scan.fishMeasuringRetries > 2 || scan.maxMeasuringRetriesReached}
        onClose={() => scan.setShowMeasuringStatus(false)}
      />
    )
  );
};

const isOverlayWanted = (state: EntryState) =>
  state.measuringFish || !!state.fishMeasuringError || state.showMeasuringStatus;

/** Covers its parent while a photo is scanned, and tells what went wrong. */
export const AnalyzingFishOverlay = ({ onLearnMore }: { onLearnMore: () => void }) => {
  const isWanted = useJournalEntryForm(isOverlayWanted);
  const wasWanted = useDebouncedValue(isWanted, FADE);
  const opacity = useProgress(isWanted, { duration: FADE });
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const tone = useColor('#ffffff', '#000000');
  if (!isWanted && !wasWanted) return null;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { borderRadius: 8, overflow: 'hidden' }, fading]}>
      <BlurredBackground androidBgColor={tone} opacity={0.8} roundedBorders={false} />
      <View
        className="flex-1 items-center justify-center gap-4 px-8"
        style={{ backgroundColor: `${tone}${platformName === 'android' ? 'cc' : '80'}` }}
      >
        <Content onLearnMore={onLearnMore} />
      </View>
    </Animated.View>
  );
};
