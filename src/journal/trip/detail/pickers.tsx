import {
  ACTIVITY_TYPES,
  CLASS_RATING_OPTIONS,
  CRAFT_TYPES,
  WEATHER_PHRASES,
} from '@/journal/model/tripOptions';
import {
  asOptions,
  PickerModal,
  type PickerModalProps,
  type PickerOption,
} from '@/journal/trip/shared/PickerModal';

/** Closes itself after a choice. */
const pickerOf =
  <Value extends string>(options: PickerOption<Value>[], noneLabel: string, maxRows?: number) =>
  ({ visible, onClose, onSelect }: Pick<PickerModalProps<Value>, 'visible' | 'onClose' | 'onSelect'>) => (
    <PickerModal
      {...{ visible, onClose, options, noneLabel, maxRows }}
      onSelect={(value) => {
        onSelect(value);
        onClose();
      }}
    />
  );

export const WeatherPhrasePickerModal = pickerOf(asOptions(WEATHER_PHRASES), 'Clear weather', 8);
export const ActivityTypePickerModal = pickerOf(ACTIVITY_TYPES, 'Clear water type');
export const CraftTypePickerModal = pickerOf(CRAFT_TYPES, 'Clear craft');
export const ClassRatingPickerModal = pickerOf(asOptions(CLASS_RATING_OPTIONS), 'Clear class rating', 8);
