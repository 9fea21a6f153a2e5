import type { PickedPhoto } from '@libs/platform/photos/pickers';
import { randomId } from '@libs/platform/randomId';

import type { FishMeasuringResponse } from '@/journal/catch/form/measuring/fishMeasuringResponse';
import { measureFish } from '@/journal/catch/form/measuring/measureFish';
import type { EntryServices, EntryState, FileData } from '@/journal/catch/form/state/createEntryStore';
import { setFields } from '@/journal/catch/form/state/JournalFormProvider';
import type { JournalFormValues } from '@/journal/catch/form/state/journalFormSchema';

import { buildBulkValues } from './buildBulkValues';

/** One photo of several, on its way to becoming a catch. */
export interface BulkEntryItem {
  uuid: string;
  fileData: FileData;
  /** Missing until the conditions of all photos have been looked up. */
  values?: JournalFormValues;
  /** Which of them are the user's. */
  byHand: readonly string[];
  /** Some couldn't be asked for. */
  isOutdated?: boolean;
  isMeasuring: boolean;
  fishMeasuringProgress: number;
  fishMeasuringResponse: FishMeasuringResponse | null;
}

export interface BulkState {
  bulkEntries: BulkEntryItem[];
  isBulkScanCancelled: boolean;
  /** Replaces the list, and has every photo looked up and measured. */
  addBulkPhotos: (photos: PickedPhoto[]) => void;
  cancelBulkFishMeasuring: () => void;
  /** Puts an entry into the form. */
  loadPhoto: (item: BulkEntryItem) => void;
  /** Takes it back, with the form's photo and scan. */
  updateBulkParsedPhotoItem: (uuid: string, values: JournalFormValues) => void;
}

const notMeasuring = { isMeasuring: false, fishMeasuringProgress: 0 };

export const createBulkState = (
  services: EntryServices,
  set: (state: Partial<EntryState>) => void,
  get: () => EntryState,
): BulkState => {
  // By uuid: what comes late for an earlier pick finds no entry.
  const change = (changesOf: (item: BulkEntryItem) => Partial<BulkEntryItem> | false) =>
    set({ bulkEntries: get().bulkEntries.map((item) => ({ ...item, ...changesOf(item) })) });

  const measure = async ({ uuid, fileData }: BulkEntryItem) => {
    const note = (changes: Partial<BulkEntryItem>) =>
      change((item) => item.uuid === uuid && item.isMeasuring && changes);
    const result = await measureFish(
      { file: fileData },
      (fishMeasuringProgress) => note({ fishMeasuringProgress }),
      get().bulkEntries.length,
    );
    note({ isMeasuring: false, fishMeasuringResponse: result?.data ?? null });
  };

  return {
    bulkEntries: [],
    isBulkScanCancelled: false,
    addBulkPhotos: (photos) => {
      const bulkEntries = photos.map(({ uri, name, type }) => ({
        uuid: randomId(),
        fileData: { uri, name, type },
        byHand: [],
        isMeasuring: true,
        fishMeasuringProgress: 0,
        fishMeasuringResponse: null,
      }));
      set({ bulkEntries, isBulkScanCancelled: false });
      for (const item of bulkEntries) void measure(item);
      void Promise.all(photos.map((photo) => buildBulkValues(services, photo))).then((built) =>
        change(({ uuid }) => {
          const index = bulkEntries.findIndex((item) => item.uuid === uuid);
          return index >= 0 && built[index]!;
        }),
      );
    },
    cancelBulkFishMeasuring: () => {
      set({ isBulkScanCancelled: true });
      change(() => notMeasuring);
    },
    loadPhoto: ({ values, byHand, isOutdated, fileData, fishMeasuringResponse }) => {
      services.form.clearErrors();
      setFields(services.form, { ...values });
      get().autoFill.keepValues({ fields: byHand, isComplete: true, isOutdated });
      get().showPhoto(fileData, fishMeasuringResponse);
    },
    updateBulkParsedPhotoItem: (uuid, values) => {
      const { autoFill, fileData, fishMeasuringResponse } = get();
      const [byHand, isOutdated] = [autoFill.byHand(), autoFill.isOutdated()];
      change((item) => item.uuid === uuid && { values, byHand, isOutdated, fileData, fishMeasuringResponse });
    },
  };
};
