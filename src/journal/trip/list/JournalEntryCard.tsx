import { formatDateAs } from '@libs/common/format/dates';
import { choiceState } from '@libs/ui/choiceState';
import { memo } from 'react';
import { View } from 'react-native';

import { parseTripDate } from '@/journal/model/tripDates';
import { Body, CheckCircle, Muted, RowChevron, Touchable } from '@/journal/trip/shared/controls';
import type { Trip } from '@/journal/trip/types';

interface Props {
  entry: Pick<Trip, 'uuid' | 'title' | 'tripDate'>;
  selectionMode: boolean;
  isSelected: boolean;
  onPress: (uuid: string) => void;
  onLongPress: (uuid: string) => void;
}

/** A trip that is logged or edited draws no other's card anew: the user is waiting for another screen then. */
export const JournalEntryCard = memo(({ entry, selectionMode, isSelected, onPress, onLongPress }: Props) => {
  const title = entry.title || 'Untitled';
  const date = formatDateAs(parseTripDate(entry.tripDate), 'MMM d, yyyy');
  return (
    <Touchable
      accessibilityLabel={`Journal entry: ${title}`}
      {...choiceState(selectionMode ? isSelected : undefined)}
      onPress={() => onPress(entry.uuid)}
      onLongPress={() => onLongPress(entry.uuid)}
      className="mx-4 mt-3 min-h-18 flex-row items-center gap-3 rounded-xl bg-background-neutral-02 px-4 py-3"
    >
      {selectionMode && <CheckCircle isOn={isSelected} />}
      <View className="flex-1 gap-0.5">
        <Body numberOfLines={1} className="font-primary-600">
          {title}
        </Body>
        {!!date && <Muted>{date}</Muted>}
      </View>
      {!selectionMode && <RowChevron />}
    </Touchable>
  );
});
