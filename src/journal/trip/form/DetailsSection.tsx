import { ActivityType } from '@libs/data-access/generated/graphql';
import { useState } from 'react';

import { ACTIVITY_TYPES, activityLabel, CRAFT_TYPES, craftLabel } from '@/journal/model/tripOptions';
import { JournalRatingStars } from '@/journal/trip/shared/JournalRatingStars';
import { PickerModal } from '@/journal/trip/shared/PickerModal';
import type { SavedRoute } from '@/journal/trip/types';

import { ClassPicker } from './ClassPicker';
import { Field, Section, SelectButton, StatTiles } from './fields';
import type { FormValues, SectionProps } from './formValues';
import { TimeFields } from './TimeFields';

interface Props extends SectionProps {
  route?: SavedRoute;
  startsOpen: boolean;
  onPickRoute: () => void;
}

export const DetailsSection = ({ route, startsOpen, onPickRoute, ...form }: Props) => {
  const { values, set, isBusy } = form;
  const { distance, averageSpeed, selectedActivityType, selectedClassRating } = values;
  const [isOpen, setOpen] = useState(startsOpen);
  const [picker, setPicker] = useState<'activity' | 'craft' | 'class'>();
  const close = () => setPicker(undefined);
  const choose = (change: Partial<FormValues>) => {
    set(change);
    close();
  };
  return (
    <Section title="Details" isOpen={isOpen} onToggle={() => setOpen(!isOpen)}>
      <Field label="Route">
        <SelectButton
          accessibilityLabel="Link saved route"
          value={route && (route.title || 'Untitled Route')}
          placeholder="Link a saved route..."
          disabled={isBusy}
          onPress={onPickRoute}
        />
      </Field>
      <TimeFields {...form} />
      <StatTiles
        distance={distance === null ? '' : `${distance.toFixed(1)} mi`}
        speed={averageSpeed ? `${averageSpeed.toFixed(1)} mph` : ''}
      />
      <Field label="Water Type">
        <SelectButton
          accessibilityLabel="Select water type"
          value={activityLabel(selectedActivityType)}
          placeholder="Select activity type..."
          disabled={isBusy}
          onPress={() => setPicker('activity')}
        />
      </Field>
      {selectedActivityType === ActivityType.WhitewaterRiver && (
        <Field
          label="Class"
          clear={
            !!selectedClassRating && {
              accessibilityLabel: 'Clear class rating',
              onPress: () => set({ selectedClassRating: null }),
            }
          }
        >
          <SelectButton
            accessibilityLabel="Select whitewater class"
            value={selectedClassRating && `Class ${selectedClassRating}`}
            placeholder="Select class..."
            disabled={isBusy}
            onPress={() => setPicker('class')}
          />
        </Field>
      )}
      <Field label="Craft Type">
        <SelectButton
          accessibilityLabel="Select craft type"
          value={craftLabel(values.selectedCraftType)}
          placeholder="Select craft..."
          disabled={isBusy}
          onPress={() => setPicker('craft')}
        />
      </Field>
      <JournalRatingStars
        spokenPrefix=""
        disabled={isBusy}
        value={values.selectedRating}
        onChange={(selectedRating) => set({ selectedRating })}
      />

      <PickerModal
        visible={picker === 'activity'}
        onClose={close}
        options={ACTIVITY_TYPES}
        noneLabel="None"
        spoken={{ none: 'No activity type selected', prefix: 'Activity: ' }}
        onSelect={(type) =>
          choose({
            selectedActivityType: type,
            selectedClassRating: type === ActivityType.WhitewaterRiver ? selectedClassRating : null,
          })
        }
      />
      <PickerModal
        visible={picker === 'craft'}
        onClose={close}
        options={CRAFT_TYPES}
        maxRows={CRAFT_TYPES.length}
        noneLabel="None"
        spoken={{ none: 'No craft type selected', prefix: 'Craft: ' }}
        onSelect={(selectedCraftType) => choose({ selectedCraftType })}
      />
      {picker === 'class' && (
        <ClassPicker
          value={selectedClassRating}
          onClose={close}
          onDone={(rating) => choose({ selectedClassRating: rating })}
        />
      )}
    </Section>
  );
};
