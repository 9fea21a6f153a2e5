import { getRegionLabel } from '@libs/common/records/homeRegions';
import { PADDLE_TYPE_OPTIONS } from '@libs/common/records/paddleTypes';
import { cn } from '@libs/ui/cn';
import { FontAwesome } from '@libs/ui/icons';
import { SelectableChip } from '@libs/ui/inputs/SelectableChip';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import { type ComponentProps, type ReactNode, useState } from 'react';
import { Pressable, Text, View } from 'react-native';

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

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View className="gap-2">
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
}

/** What paddlers tell about themselves. */
export const ProfileFields = ({ values, onChange, needsNames = false }: Props) => {
  const { firstName, lastName, bio, homeRegion, paddleTypes } = values;
  const [isPickingRegion, setPickingRegion] = useState(false);
  const mark = needsNames ? ' *' : '';
  const toggle = (type: string) =>
    onChange({
      paddleTypes: paddleTypes.includes(type)
        ? paddleTypes.filter((each) => each !== type)
        : [...paddleTypes, type],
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
      <Field label="Bio">
        <Input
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
      <Field label="Home Region">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Select home region"
          accessibilityValue={{ text: homeRegion && getRegionLabel(homeRegion) }}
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
      <Field label="Paddling Type">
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
