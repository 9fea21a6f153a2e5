// The single choices of the one-page form.
import { ErrorText } from '@libs/ui/display/ErrorText';
import { cn } from '@libs/ui/UiKit';
import type { PropsWithChildren } from 'react';
import { Pressable, Text, View } from 'react-native';

import { useError, useObservationForm, useValue } from '@/conservation/form/state/ObservationForm';
import { ALGAE_LEVEL_OPTIONS, type KeyedOption } from '@/conservation/model/options';
import { WATER_CLARITY_OPTIONS } from '@/journal/model/catchLabels';

type ScaleField = 'waterClarity' | 'algaeLevel';
type ChoiceField = 'grainSize' | 'algaeColor';

interface Props extends PropsWithChildren {
  name: ScaleField | ChoiceField;
  value: string;
  accessibilityLabel: string;
  className: string;
}

const Radio = ({ name, value, accessibilityLabel, className, children }: Props) => {
  const { set } = useObservationForm();
  const isChosen = useValue(name) === value;
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChosen}
      onPress={() => set({ [name]: value })}
      className={cn('min-h-11 items-center active:opacity-70', className)}
    >
      <View className="size-6.25 items-center justify-center rounded-full border-2 border-icon-neutral-03">
        {isChosen && <View className="size-3.5 rounded-full bg-icon-brand-01" />}
      </View>
      {children}
    </Pressable>
  );
};

const labelLook = 'font-secondary-600 text-15 text-text-neutral-01';

export const RadioScale = ({ name }: { name: ScaleField }) => {
  const error = useError(name);
  return (
    <View className="gap-2">
      <View role="radiogroup" className="flex-row">
        {(name === 'waterClarity' ? WATER_CLARITY_OPTIONS : ALGAE_LEVEL_OPTIONS).map(({ value, label }) => (
          <Radio
            key={value}
            name={name}
            value={String(value)}
            accessibilityLabel={label ? `${value}, ${label}` : String(value)}
            className="flex-1 gap-1"
          >
            <Text className={labelLook}>{value}</Text>
            {!!label && (
              <Text className="text-center font-secondary-500 text-12 text-text-neutral-02 capitalize">
                {label}
              </Text>
            )}
          </Radio>
        ))}
      </View>
      {error && <ErrorText>{error}</ErrorText>}
    </View>
  );
};

export const RadioList = ({ name, options }: { name: ChoiceField; options: KeyedOption[] }) => (
  <View role="radiogroup">
    {options.map(({ label, value }) => (
      <Radio key={value} name={name} value={value} accessibilityLabel={label} className="flex-row gap-3">
        <Text className={labelLook}>{label}</Text>
      </Radio>
    ))}
  </View>
);
