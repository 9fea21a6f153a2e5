import { toggled } from '@libs/common/format/toggled';
import { choiceState } from '@libs/ui/choiceState';
import { ErrorText } from '@libs/ui/display/ErrorText';
import {
  LabeledSlider,
  SelectableItem,
  SelectablePillGroup,
  SelectableTileGroup,
} from '@libs/ui/forms/FormKit';
import { FormRow, FormRowLabel } from '@libs/ui/forms/FormRow';
import { rowLook } from '@libs/ui/rowLook';
import { Button, cn, IonIcon } from '@libs/ui/UiKit';
import { Pressable, Text, View } from 'react-native';

import { useFormNavigation } from '@/conservation/form/routes';
import { useError, useObservationForm, useValue } from '@/conservation/form/state/ObservationForm';
import { type ListField } from '@/conservation/model/formValues';
import { ALGAE_LEVEL_OPTIONS, type KeyedOption } from '@/conservation/model/options';
import { WATER_CLARITY_OPTIONS } from '@/journal/model/catchLabels';

import { Question, TextBox } from './texts';

interface Clearable {
  /** A tap on the chosen option takes it back. */
  isClearable?: boolean;
}

export const Scale = ({ name, isClearable }: Clearable & { name: 'waterClarity' | 'algaeLevel' }) => {
  const {
    kind: { look },
    set,
  } = useObservationForm();
  const chosen = Number(useValue(name));
  return (
    <SelectableTileGroup
      options={name === 'waterClarity' ? WATER_CLARITY_OPTIONS : ALGAE_LEVEL_OPTIONS}
      selectedValue={chosen}
      onSelect={(value) => set({ [name]: isClearable && value === chosen ? '' : String(value) })}
      error={useError(name)}
      valueColorClassname={look.text}
      labelColorClassname={look.text}
      selectedBgColorClassname={look.chosenTile}
      selectedColorClassname={look.onChosenTile}
    />
  );
};

export const Pills = ({
  name,
  options,
  isClearable,
}: Clearable & { name: 'grainSize' | 'algaeColor'; options: KeyedOption[] }) => {
  const { set } = useObservationForm();
  const stored = useValue(name);
  const chosen = options.find(({ value }) => value === stored)?.label;
  const choose = (label: string) =>
    set({
      [name]: isClearable && label === chosen ? '' : options.find((option) => option.label === label)?.value,
    });
  return (
    <SelectablePillGroup
      options={options.map(({ label }) => label)}
      selectedValue={chosen}
      onSelect={choose}
    />
  );
};

export const CheckList = ({ name, options }: { name: ListField; options: KeyedOption[] }) => {
  const { set } = useObservationForm();
  const chosen = useValue(name);
  return (
    <View>
      {options.map(({ label, value }) => (
        <SelectableItem
          key={value}
          value={label}
          selected={chosen.includes(value)}
          onPress={() => set({ [name]: toggled(chosen, value) })}
        />
      ))}
      <TextBox name={`${name}FreeForm`} placeholder="Other" containerStyle={{ marginTop: 4 }} />
    </View>
  );
};

interface YesOrNoProps {
  title: string;
  value: boolean | null;
  onPress: (answer: boolean) => void;
}

export const YesOrNo = ({ title, value, onPress }: YesOrNoProps) => {
  const { look } = useObservationForm().kind;
  return (
    <Question title={title}>
      <View role="group" aria-label={title} className="flex-row gap-3">
        {[true, false].map((answer) => (
          <Button
            key={String(answer)}
            variant={answer === value ? look.button : look.quietButton}
            {...choiceState(answer === value)}
            className="flex-1"
            onPress={() => onPress(answer)}
          >
            <Button.Text>{answer ? 'Yes' : 'No'}</Button.Text>
          </Button>
        ))}
      </View>
    </Question>
  );
};

export const Redds = ({ title, isClearable }: Clearable & { title: string }) => {
  const { set } = useObservationForm();
  const value = useValue('reddsPresence');
  return (
    <YesOrNo
      title={title}
      value={value}
      onPress={(answer) => set({ reddsPresence: isClearable && answer === value ? null : answer })}
    />
  );
};

interface EstimateProps {
  name: 'waterDepthScale' | 'riverWidthScale';
  /** "depth" */
  measure: string;
  leftLabel: string;
  rightLabel: string;
}

/** A slider that the user opens first, so that an untouched one is no answer. */
export const Estimate = ({ name, measure, ...ends }: EstimateProps) => {
  const { isSaving, set } = useObservationForm();
  const isOpen = useValue(name) !== null;
  return (
    <FormRow>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${isOpen ? 'Clear' : 'Add'} water ${measure}`}
        hitSlop={10}
        onPress={() => set({ [name]: isOpen ? null : 0 })}
        className="min-h-6 flex-row items-center justify-between active:opacity-70"
      >
        <FormRowLabel>{`${isOpen ? 'Water' : 'Add water'} ${measure}`}</FormRowLabel>
        <IonIcon
          name={isOpen ? 'close-circle-outline' : 'add-circle-outline'}
          size={22}
          className="text-text-brand-01"
        />
      </Pressable>
      {isOpen && <LabeledSlider name={name} stops={5} disabled={isSaving} {...ends} />}
    </FormRow>
  );
};

/** Shows what is chosen of a list, and opens its selector. */
export const ObservationDetailsButton = ({
  name,
  label,
  inline = false,
}: {
  name: ListField;
  label: string;
  inline?: boolean;
}) => {
  const { look, selectors, noAnswerText } = useObservationForm().kind;
  const navigation = useFormNavigation();
  const answers = useValue(name).join(', ') || noAnswerText;
  const error = useError(name);
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => navigation.navigate(selectors.find(({ field }) => field === name)!.route)}
      className={cn(rowLook(inline), 'active:opacity-70')}
    >
      <View className="min-h-6 flex-row items-center gap-2">
        <FormRowLabel className={look.text}>{label}</FormRowLabel>
        <Text
          numberOfLines={1}
          className={cn('flex-1 text-right font-secondary-600 text-sm text-text-neutral-03', look.text)}
        >
          {answers}
        </Text>
        <IonIcon name="chevron-forward" size={16} className={cn('text-text-brand-01', look.text)} />
      </View>
      {error && <ErrorText>{error}</ErrorText>}
    </Pressable>
  );
};
