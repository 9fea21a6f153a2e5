import { Children, Fragment, isValidElement, type ReactNode } from 'react';

import { ListDivider } from './ListDivider';

interface Props {
  /** On a ground that the usual line can't be seen on. */
  lineClassName?: string;
  children: ReactNode;
}

/** Rows with a line between them. Those that aren't there leave none. */
export const ListRows = ({ lineClassName, children }: Props) =>
  Children.toArray(children).map((row, index) => (
    <Fragment key={isValidElement(row) ? row.key : index}>
      {index > 0 && <ListDivider className={lineClassName} />}
      {row}
    </Fragment>
  ));
