import { type ReactNode, useLayoutEffect, useState } from 'react';
import { create } from 'zustand';

type Render<Props> = (props: Props) => ReactNode;

/**
 * A sheet takes components for some of its pieces, and would build such a piece anew, without its state, at each
 * new function. This gives it one component that draws whatever the latest function gives.
 */
export const useSlot = <Props>(render?: Render<Props>) => {
  const [{ store, Slot }] = useState(() => {
    const useRender = create<{ render?: Render<Props> }>(() => ({ render }));
    return { store: useRender, Slot: (props: Props) => useRender((state) => state.render)?.(props) ?? null };
  });
  useLayoutEffect(() => store.setState({ render }), [store, render]);
  return render && Slot;
};
