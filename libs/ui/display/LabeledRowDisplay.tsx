import { isEmpty } from '@libs/common/format/texts';
import { cn } from '@libs/ui/cn';
import { rowLook } from '@libs/ui/rowLook';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

export const Label = ({ label }: { label?: string }) => (
  <Text className="font-secondary-700 text-sm text-text-neutral-02">{label}</Text>
);

interface Props {
  label?: string;
  value?: string | number | null;
  unit?: string | null;
  /** A line in a box with others, without a background of its own. */
  inline?: boolean;
  /** Without it, there is no row without a value. */
  allowEmpty?: boolean;
  /** Before the value. */
  leftComponent?: ReactNode;
  /** After the unit. */
  rightComponent?: ReactNode;
  /** Stands in place of the row. */
  renderComponent?: ReactNode;
  className?: string;
}

const valueText = 'text-right font-secondary-700 text-sm leading-5 text-text-neutral-03';

/** A recorded value with its name. */
export const LabeledRowDisplay = ({
  label,
  value,
  unit,
  inline = false,
  allowEmpty = false,
  leftComponent,
  rightComponent,
  renderComponent,
  className,
}: Props) => {
  const hasValue = !isEmpty(value);
  if (!hasValue && !allowEmpty) return null;
  if (renderComponent) return renderComponent;
  return (
    <View className={cn(rowLook(inline), className)}>
      <View className="min-h-6 flex-row items-center justify-between gap-3">
        <Label label={label} />
        <View className="shrink grow flex-row items-center justify-end gap-1">
          {leftComponent}
          {hasValue && <Text className={cn(valueText, 'shrink')}>{value}</Text>}
          {Boolean(unit) && <Text className={cn(valueText, 'shrink-0')}>{unit}</Text>}
          {rightComponent}
        </View>
      </View>
    </View>
  );
};
