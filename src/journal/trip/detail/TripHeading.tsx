import { formatDateToFriendly } from '@libs/common/format/dates';
import { FontAwesome } from '@libs/ui/icons';
import { useCommitOnSave } from '@libs/ui/inputs/openEdits';
import { View } from 'react-native';

import { parseTripDate } from '@/journal/model/tripDates';
import { Muted, Touchable } from '@/journal/trip/shared/controls';

import { FocusableInput } from './FocusableInput';
import type { EditorProps } from './formState';

interface Props extends EditorProps {
  storedTitle: string | null;
  onEditTimes: () => void;
}

/** A trip's title and its day. */
export const TripHeading = ({ formState, updateField, storedTitle, onEditTimes }: Props) => {
  const date = formatDateToFriendly(parseTripDate(formState.tripDate));
  const keepATitle = () => formState.title.trim() || updateField({ title: storedTitle || 'Untitled' });
  // Only a title that the user has emptied: leaving an untitled trip changes nothing.
  useCommitOnSave(() => storedTitle && keepATitle());
  return (
    <View className="px-2 pt-2">
      <FocusableInput
        multiline
        submitBehavior="blurAndSubmit"
        showSave
        accessibilityLabel="Journal title"
        placeholder="Title"
        returnKeyType="done"
        value={formState.title}
        onChangeText={(title) => updateField({ title: title.replace(/\n/g, ' ') })}
        onBlur={keepATitle}
        className="font-primary-600 text-20 web:field-sizing-content web:resize-none"
      />
      <Touchable
        accessibilityLabel={date ? `Edit date and times, currently ${date}` : 'Add date and times'}
        onPress={onEditTimes}
        className="flex-row items-center gap-2 self-start px-2.5 py-1.5"
      >
        <FontAwesome name="calendar" iconStyle="regular" className="text-14 text-text-neutral-03" />
        <Muted className={date ? 'text-text-neutral-02' : undefined}>{date || 'Add date and times'}</Muted>
      </Touchable>
    </View>
  );
};
