import { Children, cloneElement, Fragment, isValidElement, type ReactNode } from 'react';

/**
 * Names the source to the layers that stand directly in it. As with the phone's SDK, layers inside a fragment or a
 * component of their own don't get it: what works here has to work there.
 */
export const withSourceID = (children: ReactNode, sourceID: string) =>
  Children.map(children, (child) =>
    isValidElement<{ sourceID?: string }>(child) && child.type !== Fragment
      ? cloneElement(child, { sourceID })
      : child,
  );
