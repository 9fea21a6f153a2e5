import { TextLink } from '@libs/ui/buttons/TextLink';
import { cn } from '@libs/ui/cn';
import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import { spokenValue } from '@libs/ui/spokenValue';
import { useThemeColors } from '@libs/ui/theme/useTheme';
import type { ComponentProps, ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Body, CheckSquare, Heading, Muted, Touchable } from '@/journal/trip/shared/controls';

export const box = 'min-h-12 rounded-xl border border-border-neutral-01 bg-background-neutral-02 px-3';

interface FieldProps {
  label: string;
  isRequired?: boolean;
  /** A link beside the label. */
  clear?: { accessibilityLabel: string; onPress: () => void } | false;
  className?: string;
  children: ReactNode;
}

export const Field = ({ label, isRequired, clear, className, children }: FieldProps) => (
  <View className={cn('gap-1.5', className)}>
    <View className="flex-row items-center justify-between">
      <Text className="font-secondary-500 text-14 text-text-neutral-02">
        {label}
        {isRequired && <Text className="text-text-danger-01"> *</Text>}
      </Text>
      {clear && <TextLink label="Clear" {...clear} />}
    </View>
    {children}
  </View>
);

/** What makes a bare text input one of the form's. */
export const useInputLook = (className?: string) => ({
  placeholderTextColor: useThemeColors()['text-neutral-03'],
  className: cn(box, 'font-secondary text-16 text-text-neutral-01', className),
});

export const Input = ({ className, ...input }: ComponentProps<typeof PlainTextInput>) => (
  <PlainTextInput {...input} {...useInputLook(className)} />
);

interface ButtonProps {
  accessibilityLabel: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Shows a choice, and opens its picker. */
export const SelectButton = ({
  value,
  placeholder,
  ...button
}: ButtonProps & { value?: string | null; placeholder: string }) => (
  <Touchable {...button} {...spokenValue(value)} className={cn(box, 'flex-row items-center gap-2')}>
    <Body numberOfLines={1} className={cn('flex-1 font-secondary', !value && 'text-text-neutral-03')}>
      {value || placeholder}
    </Body>
    <FontAwesome name="chevron-down" className="text-12 text-text-neutral-03" />
  </Touchable>
);

export const AddButton = ({
  icon,
  text,
  ...button
}: ButtonProps & { icon: FontAwesomeName; text: string }) => (
  <Touchable {...button} className={cn(box, 'flex-row items-center justify-center gap-2 border-dashed')}>
    <FontAwesome name={icon} className="text-text-accent-01" />
    <Body>{text}</Body>
  </Touchable>
);

export const CheckRow = ({
  label,
  text,
  isOn,
  ...button
}: ButtonProps & { label: string; text: string; isOn: boolean }) => (
  <Touchable
    {...button}
    accessibilityRole="checkbox"
    aria-checked={isOn}
    className="flex-row items-center gap-3"
  >
    <View className="flex-1">
      <Body>{label}</Body>
      <Muted>{text}</Muted>
    </View>
    <CheckSquare isOn={isOn} />
  </Touchable>
);

interface SectionProps {
  title: string;
  /** With these its header opens and closes it. */
  isOpen?: boolean;
  onToggle?: () => void;
  /** Beside the title. */
  status?: ReactNode;
  children: ReactNode;
}

export const Section = ({ title, isOpen = true, onToggle, status, children }: SectionProps) => (
  <View className="gap-3 border-t border-border-neutral-01 pt-4">
    <View className="flex-row items-center gap-3">
      {onToggle && (
        <Touchable
          accessibilityLabel={`${isOpen ? 'Hide' : 'Show'} ${title.toLowerCase()}`}
          aria-expanded={isOpen}
          onPress={onToggle}
          className="absolute inset-x-0 -inset-y-3 items-end justify-center"
        >
          <FontAwesome
            name={isOpen ? 'chevron-up' : 'chevron-down'}
            className="text-14 text-text-neutral-03"
          />
        </Touchable>
      )}
      <View pointerEvents="none">
        <Heading>{title}</Heading>
      </View>
      {status}
    </View>
    {isOpen && children}
  </View>
);

/** Nothing for a trip that has neither. */
export const StatTiles = ({ distance, speed }: { distance: string; speed: string }) =>
  !!(distance || speed) && (
    <View className="flex-row gap-3">
      {Object.entries({ Distance: distance, 'Avg Speed': speed }).map(
        ([label, value]) =>
          !!value && (
            <View key={label} className="flex-1 rounded-xl bg-background-neutral-02 p-3">
              <Muted className="text-12">{label}</Muted>
              <Body className="font-primary-600 text-18">{value}</Body>
            </View>
          ),
      )}
    </View>
  );
