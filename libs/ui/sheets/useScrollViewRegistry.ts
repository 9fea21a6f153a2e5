import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';

/** What a tab's scroll view can be told; its sheet variant can do the same. */
export type ScrollHandle = Pick<ScrollView, 'scrollTo'>;

export interface ScrollViewRegistry {
  registerScrollView: (key: string, view: ScrollHandle | null) => void;
  scrollTabToPosition: (key: string, y: number, animated?: boolean) => void;
}

/** The scroll views of a drawer's tabs by the tab's key. The registry itself never changes. */
export const useScrollViewRegistry = () => {
  const views = useRef(new Map<string, ScrollHandle | null>());
  const [registry] = useState((): ScrollViewRegistry => ({
    registerScrollView: (key, view) => views.current.set(key, view),
    scrollTabToPosition: (key, y, animated = false) => views.current.get(key)?.scrollTo({ y, animated }),
  }));
  return registry;
};
