import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import type { ComponentProps } from 'react';

import { type ConvertedDecimalOptions, useConvertedDecimalInput } from './useConvertedDecimalInput';

type Converted<Field extends typeof PlainTextInput | typeof CustomTextInputField> = ConvertedDecimalOptions &
  Omit<ComponentProps<Field>, keyof ReturnType<typeof useConvertedDecimalInput>>;

/** A bare text input for a number that is stored in another unit than it is shown in. */
export const ConvertedDecimalInput = ({
  canonicalValue,
  onCanonicalChange,
  toDisplay,
  toCanonical,
  onBlur,
  ...props
}: Converted<typeof PlainTextInput>) => {
  const field = useConvertedDecimalInput({
    canonicalValue,
    onCanonicalChange,
    toDisplay,
    toCanonical,
    onBlur,
  });
  return <PlainTextInput {...props} {...field} />;
};

/** The same in the kit's text field. */
export const ConvertedDecimalTextInputField = ({
  canonicalValue,
  onCanonicalChange,
  toDisplay,
  toCanonical,
  onBlur,
  ...props
}: Converted<typeof CustomTextInputField>) => {
  const field = useConvertedDecimalInput({
    canonicalValue,
    onCanonicalChange,
    toDisplay,
    toCanonical,
    onBlur,
  });
  return <CustomTextInputField {...props} {...field} />;
};
