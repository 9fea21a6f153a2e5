import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import { PlainTextInput } from '@libs/ui/inputs/textField/PlainTextInput';
import type { ComponentProps } from 'react';

import { type ConvertedDecimalOptions, useConvertedDecimalInput } from './useConvertedDecimalInput';

type Converted<Field extends typeof PlainTextInput | typeof CustomTextInputField> = ConvertedDecimalOptions &
  Omit<ComponentProps<Field>, keyof ReturnType<typeof useConvertedDecimalInput>>;

/** The field's own properties, with what makes it show and report the number. */
const useConverted = <Props extends ConvertedDecimalOptions>({
  canonicalValue,
  onCanonicalChange,
  toDisplay,
  toCanonical,
  isSigned,
  onBlur,
  ...props
}: Props) => ({
  ...props,
  ...useConvertedDecimalInput({
    canonicalValue,
    onCanonicalChange,
    toDisplay,
    toCanonical,
    isSigned,
    onBlur,
  }),
});

/** A bare text input for a number that is stored in another unit than it is shown in. */
export const ConvertedDecimalInput = (props: Converted<typeof PlainTextInput>) => (
  <PlainTextInput {...useConverted(props)} />
);

/** The same in the kit's text field. */
export const ConvertedDecimalTextInputField = (props: Converted<typeof CustomTextInputField>) => (
  <CustomTextInputField {...useConverted(props)} />
);
