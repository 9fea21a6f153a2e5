import { DoubleTapCover } from '@libs/platform/dialogs/DoubleTapCover';
import { SaveFooterV2 } from '@libs/ui/forms/FormKit';
import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps } from 'react';

/**
 * The button that logs a catch lies right under the "Save" of every picker, whose second of two quick taps would log
 * a catch that is half filled in.
 */
export const LogFooter = (props: ComponentProps<typeof SaveFooterV2>) => (
  <SaveFooterV2 {...props} secondaryComponent={useIsFocused() && <DoubleTapCover />} />
);
