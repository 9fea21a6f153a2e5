import type { DisplayConverters } from '@libs/common/format/typedNumbers';
import { ErrorText } from '@libs/ui/display/ErrorText';
import { useLingering } from '@libs/ui/forms/useLingering';
import { ConvertedDecimalTextInputField } from '@libs/ui/inputs/ConvertedDecimalInput';
import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { type ComponentProps, type ReactNode, useId } from 'react';
import { type Control, type FieldValues, type Path, useController } from 'react-hook-form';
import { Text, View } from 'react-native';

const filled = {
  designType: 'filled',
  hideLabel: true,
  noShadow: true,
  clearButtonMode: 'while-editing',
} as const;

export const Panel = ({
  title,
  subtitle,
  children,
}: {
  title?: string;
  subtitle?: string;
  children: ReactNode;
}) => (
  <View className="gap-4 rounded-xl border border-border-neutral-04 p-3">
    {!!title && (
      <Text accessibilityRole="header" className="font-primary-600 text-17 text-text-neutral-01">
        {title}
        {!!subtitle && <Text className="font-secondary text-14 text-text-neutral-03">{` ${subtitle}`}</Text>}
      </Text>
    )}
    {children}
  </View>
);

export const FieldLabel = ({ children }: { children: string }) => (
  <Text className="font-secondary-600 text-13 text-text-neutral-02">{children}</Text>
);

/** At the right end of a field. */
const RightLabel = ({ children }: { children: string }) => (
  <Text className="pr-3 font-secondary-500 text-13 text-text-neutral-03">{children}</Text>
);

/** Below a field or a title. See `useLingering`. */
export const FieldError = ({ id, children }: { id?: string; children?: string }) => {
  const text = useLingering(children);
  return (
    !!text && (
      <ErrorText id={id} className="font-secondary text-13">
        {text}
      </ErrorText>
    )
  );
};

interface BoundProps<Values extends FieldValues> {
  control: Control<Values>;
  name: Path<Values>;
}

interface NumberProps<Values extends FieldValues> extends BoundProps<Values>, DisplayConverters {
  accessibilityLabel: string;
  placeholder?: string;
  unit: string;
  hideErrorText?: boolean;
  /** Runs once the form has the new value. */
  onEdited?: () => void;
}

/** The form holds the text of the stored number. */
export const NumberField = <Values extends FieldValues>({
  control,
  name,
  unit,
  hideErrorText,
  onEdited,
  ...props
}: NumberProps<Values>) => {
  const {
    field: { value, onChange },
    fieldState,
  } = useController({ control, name });
  const error = fieldState.error?.message;
  const errorId = useId();
  return (
    <>
      <ConvertedDecimalTextInputField
        {...filled}
        {...props}
        canonicalValue={value}
        onCanonicalChange={(text) => {
          onChange(text);
          onEdited?.();
        }}
        right={<RightLabel>{unit}</RightLabel>}
        error={error}
        hideErrorText
        aria-describedby={error && errorId}
      />
      {!hideErrorText && <FieldError id={errorId}>{error}</FieldError>}
    </>
  );
};

type FieldProps<Values extends FieldValues> = BoundProps<Values> &
  ComponentProps<typeof CustomTextInputField>;

const TextField = <Values extends FieldValues>({ control, name, ...props }: FieldProps<Values>) => {
  const {
    field: { value, onChange, onBlur },
    fieldState,
  } = useController({ control, name });
  return (
    <CustomTextInputField
      {...filled}
      {...props}
      value={value}
      onChangeText={onChange}
      onBlur={onBlur}
      error={fieldState.error?.message}
    />
  );
};

export const NameField = <Values extends FieldValues>({
  label,
  ...props
}: FieldProps<Values> & { label: string }) => (
  <View className="gap-1.5">
    <FieldLabel>{label}</FieldLabel>
    <TextField {...props} accessibilityLabel={label} autoCapitalize="words" />
  </View>
);
