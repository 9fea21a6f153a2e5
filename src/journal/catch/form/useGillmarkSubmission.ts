import { useAmplitudeFeatureFlag } from '@libs/data-access/experiments/featureFlags';
import { useEffect } from 'react';

import { isValidTroutSpecies } from '@/journal/catch/gillmark/isValidTroutSpecies';
import { useGillmarkOptIn } from '@/journal/catch/gillmark/useGillmarkOptIn';

import { useJournalEntryForm } from './state/JournalEntryFormProvider';
import { useField, useJournalForm } from './state/JournalFormProvider';

/** Whether a catch goes to the photo programme, which takes trout with a photo and a place. */
export const useGillmarkSubmission = () => {
  const { setValue } = useJournalForm();
  const isOn = useAmplitudeFeatureFlag('gillmark');
  const [optedIn] = useGillmarkOptIn();
  const { hasPhoto, measuredSpecies, isMeasuring, isSubmitted } = useJournalEntryForm((state) => ({
    hasPhoto: !!state.fileData.uri,
    measuredSpecies: state.fishMeasuringResponse?.species,
    isMeasuring: state.measuringFish,
    isSubmitted: !!state.entry?.isGillmark,
  }));
  const hasLocation = [useField('latitude'), useField('longitude')].some(Boolean);
  const isTrout = isValidTroutSpecies(useField('species') || measuredSpecies);
  const missing = [!hasPhoto && 'photo', !hasLocation && 'location'].filter(Boolean).join(' and ');

  useEffect(() => {
    if (missing && !isSubmitted) setValue('isGillmark', false);
  }, [isSubmitted, missing, setValue]);

  return {
    /** Who has opted in isn't asked for each catch. */
    isAsked: isOn && !optedIn && isTrout,
    isLocked: !!missing || isSubmitted,
    isSubmitted,
    note: missing && !isMeasuring ? `To submit to Gillmark, you must include a ${missing}` : '',
    decide: (isTicked: boolean) => isOn && (optedIn ? isTrout && !missing : isTicked),
  };
};

export type GillmarkSubmission = ReturnType<typeof useGillmarkSubmission>;
