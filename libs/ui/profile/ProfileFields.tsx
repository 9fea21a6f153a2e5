import { toggled } from '@libs/common/format/toggled';
import { getRegionLabel } from '@libs/common/records/homeRegions';
import { PADDLE_TYPE_OPTIONS } from '@libs/common/records/paddleTypes';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { SelectableChip } from '@libs/ui/inputs/SelectableChip';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { spokenValue } from '@libs/ui/spokenValue';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutChangeEvent, Pressable, Text, type TextInput, View, type ViewProps } from 'react-native';

import { RegionPickerModal } from './RegionPickerModal';

export interface ProfileValues {
  firstName: string;
  lastName: string;
  bio: string;
  /** A value of the home regions; empty for none. */
  homeRegion: string;
  /** In the order in which they were chosen. */
  paddleTypes: string[];
}

/** The fields that a screen can open at. */
export type ProfileField = 'bio' | 'homeRegion' | 'paddleTypes';

const Field = ({ label, children, onLayout }: ViewProps & { label: string }) => (
  <View className="gap-2" onLayout={onLayout}>
    <Text className="font-secondary-600 text-12 tracking-widest text-text-neutral-03 uppercase">{label}</Text>
    {children}
  </View>
);

const box = 'min-h-12 w-full rounded-xl border border-border-neutral-01 bg-background-neutral-01 px-4';

const Input = ({ className, ...props }: ComponentProps<typeof PlainTextInput>) => (
  <View className="flex-row">
    <PlainTextInput
      placeholderTextColor={useThemeColors()['text-neutral-04']}
      {...props}
      className={cn(box, 'font-secondary text-16 text-text-neutral-01', className)}
    />
  </View>
);

interface Props {
  values: ProfileValues;
  onChange: (changed: Partial<ProfileValues>) => void;
  /** Marks the names as required. */
  needsNames?: boolean;
  /** Comes into view, ready to be filled in. */
  focusField?: ProfileField;
  /** Gets that field's distance from the top of the fields. */
  scrollTo?: (y: number) => void;
}

/** What paddlers tell about themselves. */
export const ProfileFields = ({ values, onChange, needsNames = false, focusField, scrollTo }: Props) => {
  const { firstName, lastName, bio, homeRegion, paddleTypes } = values;
  const [isPickingRegion, setPickingRegion] = useState(false);
  const bioInput = useRef<TextInput>(null);
  const tops = useRef<Partial<Record<ProfileField, number>>>({});
  const measure = (field: ProfileField) => (event: LayoutChangeEvent) => {
    tops.current[field] = event.nativeEvent.layout.y;
  };
  const focus = useEffectEvent((field: ProfileField) => {
    const top = tops.current[field];
    if (top !== undefined) scrollTo?.(top);
    if (field === 'bio') bioInput.current?.focus();
    if (field === 'homeRegion') setPickingRegion(true);
  });
  useEffect(() => {
    // Once the screen has slid in.
    const timer = focusField && setTimeout(() => focus(focusField), 350);
    return () => clearTimeout(timer);
  }, [focusField]);

  const mark = needsNames ? ' *' : '';
  const toggle = (type: string) =>
    onChange({
      paddleTypes: toggled(paddleTypes, type),
    });
  return (
    <View className="gap-5">
      <Field label={`First Name${mark}`}>
        <Input
          value={firstName}
          placeholder="First name"
          accessibilityLabel="First name"
          autoCapitalize="words"
          autoComplete="given-name"
          onChangeText={(text) => onChange({ firstName: text })}
        />
      </Field>
      <Field label={`Last Name${mark}`}>
        <Input
          value={lastName}
          placeholder="Last name"
          accessibilityLabel="Last name"
          autoCapitalize="words"
          autoComplete="family-name"
          onChangeText={(text) => onChange({ lastName: text })}
        />
      </Field>
      <Field label="Bio" onLayout={measure('bio')}>
        <Input
          ref={bioInput}
          value={bio}
          placeholder="Tell other paddlers about yourself"
          accessibilityLabel="Bio"
          multiline
          numberOfLines={3}
          textAlignVertical="top"
          className="min-h-20 py-3"
          onChangeText={(text) => onChange({ bio: text })}
        />
      </Field>
      <Field label="Home Region" onLayout={measure('homeRegion')}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Select home region"
          {...spokenValue(homeRegion && getRegionLabel(homeRegion))}
          onPress={() => setPickingRegion(true)}
          className={cn(box, 'flex-row items-center justify-between active:opacity-70')}
        >
          <Text
            className={cn(
              'font-secondary text-16',
              homeRegion ? 'text-text-neutral-01' : 'text-text-neutral-04',
            )}
          >
            {homeRegion ? getRegionLabel(homeRegion) : 'Select your home region'}
          </Text>
          <FontAwesome name="chevron-down" className="text-14 text-text-neutral-03" />
        </Pressable>
      </Field>
      <Field label="Paddling Type" onLayout={measure('paddleTypes')}>
        <View className="flex-row flex-wrap gap-2">
          {PADDLE_TYPE_OPTIONS.map(({ value, label }) => {
            const isSelected = paddleTypes.includes(value);
            return (
              <SelectableChip
                key={value}
                label={label}
                accessibilityLabel={isSelected ? `${label}, selected` : label}
                isSelected={isSelected}
                onPress={() => toggle(value)}
              />
            );
          })}
        </View>
      </Field>
      <RegionPickerModal
        visible={isPickingRegion}
        selectedValue={homeRegion}
        onSelect={(region) => onChange({ homeRegion: region })}
        onClose={() => setPickingRegion(false)}
      />
    </View>
  );
};
