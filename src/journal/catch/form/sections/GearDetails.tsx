import { JOURNAL_FORM_GEARS_USED, JOURNAL_FORM_LINES_USED } from '@libs/data-access/storage/keys';
import { LabeledSlider, LabeledUnitInput, SubSection, SubSectionHeader } from '@libs/ui/forms/FormKit';
import { PopupMenu } from '@libs/ui/modals/PopupMenu';
import { IonIcon, normalize } from '@libs/ui/UiKit';
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { InfoButton } from '@/journal/catch/form/InfoButton';
import { WaterColumnInfoModal } from '@/journal/catch/form/notices';
import { useField, useJournalForm } from '@/journal/catch/form/state/JournalFormProvider';
import { recentValues } from '@/journal/catch/form/state/recentValues';
import { waterColumnFriendlyMap } from '@/journal/model/catchLabels';

import { JournalSection, type SectionProps } from './JournalSection';
import { MoreDetailsButton } from './MoreDetailsButton';

const methods = [
  { label: 'Fly', value: 'fly' },
  { label: 'Conventional', value: 'conventional' },
];

const AnglingMethod = ({ disabled }: SectionProps) => {
  const { setValue } = useJournalForm();
  const held = useField('anglingMethod');
  return (
    <PopupMenu
      items={methods.map(({ label, value }) => ({
        label,
        accessibilityLabel: `Select ${label}`,
        icon: (
          <IonIcon
            name="checkmark"
            size={18}
            className={held === value ? 'text-icon-accent-01' : 'opacity-0'}
          />
        ),
        onPress: () => setValue('anglingMethod', value),
      }))}
      renderAnchor={(open) => (
        <MoreDetailsButton
          inline
          name="anglingMethod"
          label="Angling Method"
          value={methods.find(({ value }) => value === held)?.label ?? held}
          disabled={disabled}
          onPress={open}
        />
      )}
    />
  );
};

/** At 0 the slider shows, but hasn't been moved: that is saved as no depth. */
const WaterColumn = ({ disabled }: SectionProps) => {
  const { setValue } = useJournalForm();
  const isOpen = useField('waterColumn') != null;
  const [isExplained, setExplained] = useState(false);
  return (
    <SubSection className="gap-2 p-3">
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={isOpen ? 'Remove the depth' : 'Add a depth'}
        disabled={disabled}
        onPress={() => setValue('waterColumn', isOpen ? null : 0)}
        className={`absolute top-0 right-0 h-11 items-end justify-center px-3 ${isOpen ? '' : 'left-0'}`}
      >
        <IonIcon
          name={isOpen ? 'remove-circle-outline' : 'add-circle-outline'}
          size={20}
          className="text-text-brand-01"
        />
      </Pressable>
      <View pointerEvents="box-none" className="flex-row items-start gap-2 pr-8">
        <View pointerEvents="none" className="shrink">
          <SubSectionHeader>What depth were you fishing?</SubSectionHeader>
        </View>
        <InfoButton
          label="About the water column"
          size={normalize(18)}
          disabled={disabled}
          onPress={() => setExplained(true)}
        />
      </View>
      {isOpen && (
        <LabeledSlider
          name="waterColumn"
          stops={5}
          leftLabel="Bottom"
          rightLabel="Surface"
          valueTexts={waterColumnFriendlyMap}
          disabled={disabled}
        />
      )}
      <WaterColumnInfoModal visible={isExplained} handleClose={() => setExplained(false)} />
    </SubSection>
  );
};

export const GearDetails = ({ disabled }: SectionProps) => {
  const [gear] = useState(() => recentValues(JOURNAL_FORM_GEARS_USED));
  const [lines] = useState(() => recentValues(JOURNAL_FORM_LINES_USED));
  return (
    <JournalSection title="Gear Details">
      <SubSection divided>
        <AnglingMethod disabled={disabled} />
        <LabeledUnitInput
          inline
          name="gearType"
          label="Fly/lures/bait"
          suggestions={gear}
          disabled={disabled}
        />
        <LabeledUnitInput inline name="lineUsed" label="Lines" suggestions={lines} disabled={disabled} />
        <LabeledUnitInput inline name="otherGearNotes" label="Other" disabled={disabled} />
      </SubSection>
      <WaterColumn disabled={disabled} />
    </JournalSection>
  );
};
