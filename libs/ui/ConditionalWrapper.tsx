import type { ReactNode } from 'react';

interface Props {
  condition: boolean;
  wrapper: (content: ReactNode) => ReactNode;
  children: ReactNode;
}

export const ConditionalWrapper = ({ condition, wrapper, children }: Props) =>
  condition ? wrapper(children) : children;
