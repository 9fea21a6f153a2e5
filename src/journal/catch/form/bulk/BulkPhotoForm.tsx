import { useUnfinished } from '@libs/common/app/useUnfinished';
import { qmAmpli } from '@libs/data-access/ampli';
import { SectionHeader } from '@libs/ui/forms/FormKit';
import { ActionModal } from '@libs/ui/modals/ActionModal';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';

import { LogFooter } from '@/journal/catch/form/LogFooter';
import { popToNearestJournal, returnToJournal, type FormScreenProps } from '@/journal/catch/form/routes';
import { useJournalEntryForm } from '@/journal/catch/form/state/JournalEntryFormProvider';

import type { BulkEntryItem } from './createBulkState';
import { FishMeasuringSection } from './FishMeasuringSection';
import { lacksPlace, PhotoList } from './PhotoList';
import { useLogCatches } from './useLogCatches';

/** One catch for each of several photos, to be completed one by one and logged at once. */
export const BulkPhotoForm = ({ navigation }: FormScreenProps<'MultiplePhotos'>) => {
  const { items, isCancelled, cancel, loadPhoto } = useJournalEntryForm((state) => ({
    items: state.bulkEntries,
    isCancelled: state.isBulkScanCancelled,
    cancel: state.cancelBulkFishMeasuring,
    loadPhoto: state.loadPhoto,
  }));
  const { isSaving, logCatches } = useLogCatches();
  const [isAsking, setAsking] = useState(false);
  const missing = items.filter(lacksPlace).length;
  const isBusy = items.some(({ values, isMeasuring }) => !values || isMeasuring);

  const open = (item: BulkEntryItem) => {
    loadPhoto(item);
    navigation.navigate(lacksPlace(item) ? 'SelectLocation' : 'Form', { bulkEntryItem: { uuid: item.uuid } });
  };
  const save = async () => {
    setAsking(false);
    if (await logCatches(items)) leave(returnToJournal);
  };
  const leave = useUnfinished(true, {
    asksAlways: true,
    onDiscard: () => void qmAmpli.journalBulkEntryAbandoned(),
    close: () => popToNearestJournal(navigation),
  });

  return (
    <View className="flex-1">
      <ScrollView tabIndex={0} contentContainerClassName="gap-4 p-4">
        <SectionHeader className="text-lg">Add Journal Details</SectionHeader>
        {missing > 0 && (
          <Text className="font-secondary-500 text-sm text-text-neutral-03">
            Tap each entry to add details like species, length, conditions, or notes.
          </Text>
        )}
        <FishMeasuringSection items={items} isBusy={isBusy} isCancelled={isCancelled} onCancel={cancel} />
        <PhotoList items={items} isScanCancelled={isCancelled} disabled={isBusy || isSaving} onPress={open} />
      </ScrollView>
      <LogFooter
        className="relative"
        text={`Log ${items.length} Catches`}
        errorText={missing > 0 ? `${missing} Catches Missing Details` : undefined}
        disabled={isBusy || isSaving || items.length === 0}
        onSubmit={() => (missing > 0 ? setAsking(true) : void save())}
      />
      {isAsking && (
        <ActionModal
          headerText="Are you sure you want to proceed?"
          subHeaderText="Add a species, location, and water to take advantage of detailed insights"
          closeText="Go Back"
          confirmText="Log Catches"
          handleClose={() => setAsking(false)}
          handleConfirm={() => void save()}
        />
      )}
    </View>
  );
};
