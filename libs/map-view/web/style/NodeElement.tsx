import { useLayoutEffect, useRef, type ReactNode } from 'react';

import { useMap } from '../MapContext';
import type { MapNode } from './nodes';

const Tag = 'map-node' as 'div';

/** Tells the map what a component wants, and renders the hidden element that marks its place among the others. */
export const NodeElement = ({ node, children }: { node: MapNode; children?: ReactNode }) => {
  const { sync } = useMap();
  const ref = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (ref.current) sync.set(ref.current, node);
  });
  useLayoutEffect(() => {
    const element = ref.current;
    return () => {
      if (element) sync.delete(element);
    };
  }, [sync]);
  return <Tag ref={ref}>{children}</Tag>;
};
