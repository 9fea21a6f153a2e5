import { LabelButton } from '@libs/ui/buttons/LabelButton';
import { TextLink } from '@libs/ui/buttons/TextLink';
import { PanelSheet } from '@libs/ui/sheets/PanelSheet';
import type { ComponentProps } from 'react';

interface Props extends Omit<ComponentProps<typeof PanelSheet>, 'closeLabel'> {
  closeLabel?: string;
  onReset: () => void;
}

/** Holds rows of `PillChoices`. They take effect at once, so "Done" only closes. */
export const FilterSheet = ({ closeLabel = 'Close filters', onReset, children, ...sheet }: Props) => (
  <PanelSheet closeLabel={closeLabel} {...sheet}>
    {children}
    <TextLink label="Reset filters" className="self-center" onPress={onReset} />
    <LabelButton fullWidth label="Done" accessibilityLabel="Apply filters" onPress={sheet.onClose} />
  </PanelSheet>
);
