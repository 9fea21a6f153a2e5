import { TextLink } from '@libs/ui/buttons/TextLink';
import { Calendar } from '@libs/ui/inputs/dateTime/Calendar';
import { PanelSheet } from '@libs/ui/sheets/PanelSheet';
import { spokenValue } from '@libs/ui/spokenValue';
import { type Dispatch, type SetStateAction, useState } from 'react';

import { Card } from '@/community/shared/Card';
import { Caption, Title } from '@/community/shared/texts';

interface Props {
  label: 'Start' | 'End';
  value: Date;
  onChange: Dispatch<SetStateAction<Date>>;
}

/** The first or the last day of a challenge. A tap on a day takes effect at once. */
export const DayField = ({ label, value, onChange }: Props) => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  const name = `${label.toLowerCase()} date`;
  return (
    <>
      <Card
        accessibilityLabel={`Select ${name}`}
        {...spokenValue(value.toLocaleDateString())}
        onPress={() => setOpen(true)}
        className="flex-1 gap-1 rounded-xl bg-background-neutral-02 p-3"
      >
        <Caption>{label}</Caption>
        <Title>{value.toLocaleDateString()}</Title>
      </Card>
      <PanelSheet visible={isOpen} title={label} closeLabel="Close calendar" onClose={close}>
        <Calendar value={value} onChange={onChange} />
        <TextLink
          label="Done"
          accessibilityLabel={`Confirm ${name}`}
          className="self-center"
          onPress={close}
        />
      </PanelSheet>
    </>
  );
};
