import { useAction } from '@libs/common/app/useAction';
import { useUnfinished } from '@libs/common/app/useUnfinished';
import { qmAmpli } from '@libs/data-access/ampli';
import { JOURNAL_FORM_GEARS_USED, JOURNAL_FORM_LINES_USED } from '@libs/data-access/storage/keys';
import { showComingPhotos } from '@libs/platform/photos/PreparingPhotos';
import { captureMessage } from '@libs/platform/services/crashReports';
import { FormScrollView } from '@libs/ui/forms/FormScrollView';
import { commitOpenEdits } from '@libs/ui/inputs/openEdits';
import { DividerLarge } from '@libs/ui/UiKit';
import { useRef } from 'react';
import { type FieldErrors, useFormState } from 'react-hook-form';
import { View } from 'react-native';

import { useModals } from '@/account/model/ModalsContext';
import { GillmarkModal } from '@/journal/catch/gillmark/GillmarkModal';

import { LogFooter } from './LogFooter';
import { FishMeasuringToolBetaModal } from './notices';
import { popToNearestJournal, returnToJournal, type FormScreenProps } from './routes';
import { Conditions } from './sections/Conditions';
import { FishDetails } from './sections/FishDetails';
import { GearDetails } from './sections/GearDetails';
import { Notes, WaterBodyDetails } from './sections/smallSections';
import { TimeAndPlace } from './sections/TimeAndPlace';
import { useJournalEntryStore } from './state/JournalEntryFormProvider';
import { useJournalForm } from './state/JournalFormProvider';
import type { JournalFormValues } from './state/journalFormSchema';
import { upsertMRU } from './state/recentValues';
import { whenLookedUp } from './state/whenLookedUp';
import { useGillmarkSubmission } from './useGillmarkSubmission';
import { useSaveCatch } from './useSaveCatch';

/** One catch: a new one, a saved one, or an entry of the list of catches, to which it goes back unsent. */
export const JournalForm = ({ navigation, route }: FormScreenProps<'Form'>) => {
  const bulkEntry = route.params?.bulkEntryItem;
  const { handleSubmit } = useJournalForm();
  const { errors } = useFormState();
  const store = useJournalEntryStore();
  const { entry, updateBulkParsedPhotoItem } = store.getState();
  const modals = useModals();
  const gillmark = useGillmarkSubmission();
  const saveCatch = useSaveCatch();

  const isDiscarded = useRef(false);
  const leave = useUnfinished(true, {
    asksAlways: true,
    onDiscard: () => {
      isDiscarded.current = true;
      if (!bulkEntry) void qmAmpli.journalEntryCancelled();
    },
    close: () => (bulkEntry ? navigation.popTo('MultiplePhotos') : popToNearestJournal(navigation)),
  });

  const submit = async (entered: JournalFormValues) => {
    upsertMRU(JOURNAL_FORM_GEARS_USED, entered.gearType);
    upsertMRU(JOURNAL_FORM_LINES_USED, entered.lineUsed);
    const values = { ...entered, isGillmark: gillmark.decide(entered.isGillmark) };
    if (bulkEntry) {
      // Another catch may be open by the time they are there.
      if (showComingPhotos()) return;
      updateBulkParsedPhotoItem(bulkEntry.uuid, values);
      leave(() => navigation.popTo('MultiplePhotos'));
    } else if (await saveCatch(values)) leave(returnToJournal);
  };
  const report = (found: FieldErrors) =>
    captureMessage('Failed to save journal entry due to errors', 'warning', {
      extra: { errors: Object.values(found).map((error) => error?.message), uuid: entry?.uuid },
    });
  const [log, disabled] = useAction(async () => {
    isDiscarded.current = false;
    commitOpenEdits();
    await whenLookedUp(store);
    if (!isDiscarded.current) await handleSubmit(submit, report)();
  });

  return (
    <View className="flex-1">
      <FormScrollView bottomSpace={84}>
        <FishDetails disabled={disabled} gillmark={gillmark} />
        <DividerLarge />
        <TimeAndPlace disabled={disabled} />
        <DividerLarge />
        <Conditions disabled={disabled} />
        <DividerLarge />
        <WaterBodyDetails />
        <DividerLarge />
        <GearDetails disabled={disabled} />
        <DividerLarge />
        <Notes disabled={disabled} />
      </FormScrollView>
      <LogFooter
        text={entry || bulkEntry ? 'Update Journal Entry' : 'Log Journal Entry'}
        disabled={disabled}
        errors={errors}
        onSubmit={() => void log()}
      />
      <GillmarkModal
        visible={modals.showGillmarkInfoModal}
        handleClose={() => modals.setShowGillmarkInfoModal(false)}
      />
      <FishMeasuringToolBetaModal
        visible={modals.showFishMeasuringToolBetaModal}
        handleClose={() => modals.setShowFishMeasuringToolBetaModal(false)}
      />
    </View>
  );
};
