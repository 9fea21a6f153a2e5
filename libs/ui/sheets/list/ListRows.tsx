import { Children, Fragment, isValidElement, type ReactNode } from 'react';

import { ListDivider } from './ListDivider';

/** Rows with a line between them. Those that aren't there leave none. */
export const ListRows = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).map((row, index) => (
    <Fragment key={isValidElement(row) ? row.key : index}>
      {index > 0 && <ListDivider />}
      {row}
    </Fragment>
  ));
