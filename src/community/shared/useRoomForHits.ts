import { useRef } from 'react';
import type { ScrollView } from 'react-native';

const FIELD = 100;

/**
 * For a form that ends with a search: its field moves up, so that what it finds is in view beneath it.
 * `below` is the height of what still follows.
 */
export const useRoomForHits = (isTyping: boolean, below = 0) => {
  const scrollRef = useRef<ScrollView>(null);
  const end = useRef(0);
  return {
    scrollRef,
    onContentSizeChange: (_width: number, height: number) => {
      // At once: in a browser the next letter would stop a slow one.
      if (isTyping) scrollRef.current?.scrollTo({ y: end.current - FIELD - below, animated: false });
      else end.current = height;
    },
  };
};
