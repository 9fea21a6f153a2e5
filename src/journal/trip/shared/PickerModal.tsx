import { FontAwesome, type FontAwesomeName } from '@libs/ui/icons';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { CardModal } from './CardModal';
import { Body, Touchable } from './controls';

const ROW_HEIGHT = 44;

export interface PickerOption<Value> {
  label: string;
  value: Value;
  icon?: FontAwesomeName;
}

export const asOptions = (texts: readonly string[]) => texts.map((text) => ({ label: text, value: text }));

interface RowProps extends Pick<PickerOption<unknown>, 'label' | 'icon'> {
  spoken?: string;
  isMuted?: boolean;
  onPress: () => void;
}

const Row = ({ label, icon, spoken = label, isMuted, onPress }: RowProps) => (
  <Touchable
    accessibilityLabel={spoken}
    onPress={onPress}
    className="flex-row items-center gap-3 border-b border-border-neutral-01 px-4"
    style={{ height: ROW_HEIGHT }}
  >
    {icon && <FontAwesome name={icon} className="w-5 text-center" />}
    <Body numberOfLines={1} className={isMuted ? 'text-text-neutral-03' : undefined}>
      {label}
    </Body>
  </Touchable>
);

export interface PickerModalProps<Value> {
  visible: boolean;
  onClose: () => void;
  /** With null for the first row. Closing is the caller's. */
  onSelect: (value: Value | null) => void;
  options: readonly PickerOption<Value>[];
  noneLabel?: string;
  maxRows?: number;
  /** For screen readers, where the labels alone say too little: of the first row, and before each option. */
  spoken?: { none: string; prefix: string };
  /** Above and below the rows. */
  header?: ReactNode;
  footer?: ReactNode;
}

export const PickerModal = <Value extends string>({
  visible,
  onClose,
  onSelect,
  options,
  noneLabel,
  maxRows = 6,
  spoken,
  header,
  footer,
}: PickerModalProps<Value>) => (
  <CardModal visible={visible} onClose={onClose} label="Choose one" dismissLabel="Dismiss picker">
    {header}
    {!!noneLabel && <Row isMuted label={noneLabel} spoken={spoken?.none} onPress={() => onSelect(null)} />}
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={{ maxHeight: ROW_HEIGHT * maxRows }}
    >
      {options.map(({ value, label, icon }) => (
        <Row
          key={value}
          label={label}
          icon={icon}
          spoken={spoken && spoken.prefix + label}
          onPress={() => onSelect(value)}
        />
      ))}
      {footer}
    </ScrollView>
  </CardModal>
);
