import type { ReactNode } from 'react';

import { ListItem } from './ListItem';

/** The commonest row of a section: a label, and its value at the right. */
export const ValueRow = ({ label, children }: { label: string; children: ReactNode }) => (
  <ListItem multilineValue rightChild={<ListItem.Value>{children}</ListItem.Value>}>
    <ListItem.Label>{label}</ListItem.Label>
  </ListItem>
);
