import { qmAmpli } from '@libs/data-access/ampli';
import { IconButton } from '@libs/ui/buttons/iconButton/IconButton';
import { CachedImage } from '@libs/ui/display/CachedImage';
import { NoPhotosView } from '@libs/ui/forms/NoPhotosView';
import { Button, IonIcon, MaterialCommunityIcon, normalize } from '@libs/ui/UiKit';
import { Text, View } from 'react-native';

import { usePhotoIntake } from '@/journal/catch/form/intake/usePhotoIntake';
import {
  useJournalEntryForm,
  useJournalEntryStore,
} from '@/journal/catch/form/state/JournalEntryFormProvider';

import type { SectionProps } from './JournalSection';

interface Props extends SectionProps {
  /** A row of the form shows something that the scan has found. */
  isScanShown: boolean;
}

const ScanButton = ({ disabled, isScanShown }: Props) => {
  const { measureFishFromImage, setShowMeasuringStatus } = useJournalEntryStore().getState();
  const [answer, error] = useJournalEntryForm(
    (state) => [state.fishMeasuringResponse, state.fishMeasuringError] as const,
  );
  const problems = answer ? [answer.prediction_error, answer.eye_ratio_error, answer.species_error] : [];
  if (!isScanShown && (error || problems.some((problem) => problem !== null)))
    return (
      <Button variant="danger-01" size="small" onPress={() => setShowMeasuringStatus(true)}>
        <Button.Icon icon={(icon) => <IonIcon {...icon} name="alert-circle-outline" />} />
        <Button.Text>Scan Error</Button.Text>
      </Button>
    );
  const scan = () => {
    qmAmpli.journalEntryScan();
    void measureFishFromImage();
  };
  return (
    <Button
      colorScheme="secondary"
      size="small"
      accessibilityLabel="Scan Photo"
      disabled={disabled}
      onPress={scan}
    >
      <Button.Icon icon={(icon) => <MaterialCommunityIcon {...icon} name="line-scan" />} />
      {!answer && <Button.Text>Scan Photo</Button.Text>}
      {!answer && (
        <Text className="overflow-hidden rounded-full bg-background-neutral-01 px-2 py-0.5 font-secondary-600 text-2xs text-text-neutral-01">
          Beta
        </Text>
      )}
    </Button>
  );
};

/** The photo with its buttons, or the ways to add one. */
export const CatchPhoto = (props: Props) => {
  const { uri, isMeasuring, canScan, resetFileData } = useJournalEntryForm((state) => ({
    uri: state.fileData.uri,
    isMeasuring: state.measuringFish,
    canScan: !state.maxMeasuringRetriesReached,
    resetFileData: state.resetFileData,
  }));
  const handleImageAdd = usePhotoIntake();
  const add = (isCamera: boolean) => () => void handleImageAdd({ isCamera, keepEntered: true });
  if (!uri) return <NoPhotosView handleGallery={add(false)} handleCamera={add(true)} />;
  return (
    <View
      className="aspect-4/3 w-full overflow-hidden bg-background-neutral-02"
      style={{ borderRadius: normalize(12) }}
    >
      <CachedImage
        source={uri}
        accessibilityLabel="Your catch"
        contentFit="cover"
        style={{ width: '100%', height: '100%' }}
      />
      {!isMeasuring && (
        <>
          <View className="absolute top-2.5 right-2.5">
            <IconButton
              name="close"
              size={16}
              borderRadius={20}
              hitSlop={8}
              accessibilityLabel="Remove image."
              disabled={props.disabled}
              onPress={resetFileData}
            />
          </View>
          <View className="absolute right-2.5 bottom-2.5">{canScan && <ScanButton {...props} />}</View>
        </>
      )}
    </View>
  );
};
