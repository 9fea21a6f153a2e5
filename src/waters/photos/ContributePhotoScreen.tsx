import { navigate } from '@libs/common/app/navigationRef';
import { useUnfinished } from '@libs/common/app/useUnfinished';
import { Button } from '@libs/ui/Button';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { normalize } from '@libs/ui/theme/normalize';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { useDebouncedValue } from '@libs/ui/useDebouncedValue';
import { useProgress } from '@libs/ui/useProgress';
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SubmitNameView } from '@/account';
import { hasFullName } from '@/account/model/hasFullName';
import { useUser } from '@/account/model/UserContext';
import { FloatingBack } from '@/waters/detail/FloatingBack';

import { usePhotoSubmissions } from './PhotoSubmissions';
import { PhotoUploadView } from './PhotoUploadView';
import { useContributePhoto } from './useContributePhoto';

const FADE_MS = 500;

/** Photos for the water or the place that was set as their source, from a user with a name. */
export const ContributePhotoScreen = () => {
  const { sourceData } = usePhotoSubmissions();
  const { top, bottom } = useSafeAreaInsets();
  const colors = useThemeColors();
  const { submitPhotos, loading, error, ...picking } = useContributePhoto();
  const [isConfirming, setConfirming] = useState(false);
  useUnfinished(picking.photos.length > 0);

  const hasName = hasFullName(useUser().appUser);
  // One body fades out before the other takes its place.
  const showsPicker = useDebouncedValue(hasName, FADE_MS);
  const opacity = useProgress(showsPicker === hasName, { duration: FADE_MS });
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  const submit = () => {
    // Beneath it stands what goes wrong.
    setConfirming(false);
    void submitPhotos(() => navigate('PhotoSubmissionSuccess'));
  };
  if (!sourceData) return null;
  return (
    <View className="flex-1 bg-background-neutral-01" style={{ paddingTop: top }}>
      <Animated.View style={[{ flex: 1 }, fading]}>
        {showsPicker ? (
          <PhotoUploadView {...picking} />
        ) : (
          <SubmitNameView subheaderText="Before we begin," submitText="Continue to upload photos" />
        )}
      </Animated.View>
      {picking.photos.length > 0 && (
        <View className="gap-2 px-4 pt-3" style={{ paddingBottom: bottom + normalize(15) }}>
          <Button
            fullWidth
            variant="primary-01"
            accessibilityLabel="Tap to submit photos."
            disabled={loading}
            onPress={() => setConfirming(true)}
          >
            <Button.Text>{loading ? 'Submitting...' : 'Submit photos'}</Button.Text>
          </Button>
          {!!error && <ErrorText className="text-center text-14">{error}</ErrorText>}
        </View>
      )}
      <FloatingBack />
      {isConfirming && (
        <ActionModal
          headerText="Confirm Submission"
          subHeaderText={
            "Once you submit, you won't be able to make edits until it's reviewed.\nReady to proceed?"
          }
          closeText="No, go back"
          confirmText="Yes, submit"
          confirmButtonColor={colors['text-brand-01']}
          handleClose={() => setConfirming(false)}
          handleConfirm={submit}
        />
      )}
    </View>
  );
};
