import { cn } from '@libs/ui/cn';
import { DividerSmall } from '@libs/ui/display/Dividers';
import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  children?: ReactNode;
  className?: string;
  /** Lines between the rows. */
  divided?: boolean;
  /** The first row with a line under it. */
  divideStartIndex?: number;
  /** Leaves out rows without a value, which draw nothing, so that no line stands for them. */
  hideEmptyValue?: boolean;
}

const hasNoValue = (row: ReactNode) =>
  isValidElement<{ value?: unknown }>(row) && (row.props.value ?? '') === '';

/** A box of rows: the form's inline ones, or a record's. */
export const SubSection = ({
  children,
  className,
  divided = false,
  divideStartIndex = 0,
  hideEmptyValue = false,
}: Props) => {
  const rows = Children.toArray(children).filter((row) => !hideEmptyValue || !hasNoValue(row));
  return (
    <View className={cn('rounded-lg bg-background-neutral-02 px-2', className)}>
      {divided
        ? rows.map((row, index) => (
            <Fragment key={index}>
              {row}
              {index >= divideStartIndex && index < rows.length - 1 && <DividerSmall />}
            </Fragment>
          ))
        : children}
    </View>
  );
};
