import { CustomTextInputField } from '@libs/ui/inputs/textField/CustomTextInputField';
import type { ComponentProps } from 'react';

export const filledField = {
  hideLabel: true,
  noShadow: true,
  isBottomSheet: true,
  designType: 'filled',
} as const;

/** The text field of a form in a drawer. */
export const DrawerTextField = (props: ComponentProps<typeof CustomTextInputField>) => (
  <CustomTextInputField
    {...filledField}
    autoCapitalize="sentences"
    clearButtonMode="while-editing"
    {...props}
  />
);
