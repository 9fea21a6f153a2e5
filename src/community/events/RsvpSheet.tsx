import { LabelButton } from '@libs/ui/buttons/LabelButton';
import { cn } from '@libs/ui/cn';
import { PanelSheet } from '@libs/ui/sheets/PanelSheet';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';

import { normalizePreviousRsvpStatus, RSVP_STATUSES, type RsvpStatus } from '@/community/model/events';

import { useRsvp } from './useRsvp';

const labels = { going: 'Going', interested: 'Interested', declined: "Can't make it" };

interface Props {
  visible: boolean;
  onClose: () => void;
  eventUuid: string;
  currentStatus: string | null;
}

export const RsvpSheet = ({ visible, onClose, eventUuid, currentStatus }: Props) => {
  const { answer, isBusy, nameGate } = useRsvp(eventUuid, currentStatus, onClose);
  // A choice holds for one opening, and until the server knows another answer.
  const [chosen, choose] = useState<{ status: RsvpStatus; insteadOf: string | null }>();
  if (chosen && (!visible || chosen.insteadOf !== currentStatus)) choose(undefined);
  const selection = chosen?.status ?? normalizePreviousRsvpStatus(currentStatus);

  return (
    <PanelSheet visible={visible} title="RSVP for this event" closeLabel="Close RSVP" onClose={onClose}>
      <View role="radiogroup" className="gap-1">
        {RSVP_STATUSES.map((status) => (
          <Pressable
            key={status}
            accessibilityRole="radio"
            accessibilityLabel={labels[status]}
            aria-checked={status === selection}
            onPress={() => choose({ status, insteadOf: currentStatus })}
            className={cn(
              'min-h-11 items-center justify-center rounded-full active:opacity-70',
              status === selection && 'bg-background-neutral-03',
            )}
          >
            <Text
              className={cn(
                'text-16',
                status === selection
                  ? 'font-primary-700 text-text-neutral-01'
                  : 'font-primary-500 text-text-neutral-03',
              )}
            >
              {labels[status]}
            </Text>
          </Pressable>
        ))}
      </View>
      <LabelButton
        fullWidth
        label="Done"
        accessibilityLabel="Confirm RSVP"
        loading={isBusy}
        onPress={() => (selection && selection !== currentStatus ? answer(selection) : onClose())}
      />
      {nameGate}
    </PanelSheet>
  );
};
