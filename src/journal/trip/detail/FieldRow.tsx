import { cn } from '@libs/ui/cn';
import { spokenValue } from '@libs/ui/spokenValue';
import { View } from 'react-native';

import { Body, RowChevron, Touchable } from '@/journal/trip/shared/controls';

interface Props {
  label: string;
  value?: string | null;
  placeholder?: string;
  accessibilityLabel?: string;
  /** Without it the row only shows its value. */
  onPress?: () => void;
  disabled?: boolean;
  hideBorder?: boolean;
}

export const FieldRow = ({ label, value, placeholder = 'Not set', hideBorder, ...button }: Props) => {
  const Row = button.onPress ? Touchable : View;
  return (
    <Row
      {...button}
      {...(button.onPress && spokenValue(value || placeholder))}
      className={cn(
        'min-h-12 flex-row items-center gap-3 px-4',
        !hideBorder && 'border-b border-border-neutral-01',
      )}
    >
      <Body className="text-text-neutral-02">{label}</Body>
      <Body numberOfLines={1} className={cn('flex-1 text-right', !value && 'text-text-neutral-03')}>
        {value || placeholder}
      </Body>
      {button.onPress && <RowChevron />}
    </Row>
  );
};
