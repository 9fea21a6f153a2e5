import { announce } from '@libs/platform/device/announce';
import { Children, isValidElement, type PropsWithChildren, type ReactNode, useEffect } from 'react';

const textOf = (node: ReactNode): string =>
  Children.toArray(node)
    .map((child) => (isValidElement<PropsWithChildren>(child) ? textOf(child.props.children) : String(child)))
    .join('');

/** Screen readers say the text of what a `Text` shows when it appears, and when it changes. */
export const useAnnouncement = (shown: ReactNode) => {
  const text = textOf(shown);
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
};
