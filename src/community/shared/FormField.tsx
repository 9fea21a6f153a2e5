import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import type { ComponentProps } from 'react';

/** The kit's text field as the community's forms have it: filled, with the placeholder inside. */
export const FormField = (props: ComponentProps<typeof CustomTextInputField>) => (
  <CustomTextInputField designType="filled" hideLabel noShadow {...props} />
);
