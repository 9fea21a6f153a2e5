import { useRef, useState } from 'react';

/** How somebody went through the slides. Slides are counted from 1. */
export interface EmptyStateCarouselSession {
  currentSlide: number;
  slide1ViewCount: number;
  slide2ViewCount: number;
  slide3ViewCount: number;
  /** Such as "1_2_3_2". */
  slideSequence: string;
}

export interface FinishedCarouselSession extends EmptyStateCarouselSession {
  exitAction: 'close_button' | 'cta_button';
  sessionDurationMs: number;
}

interface Listeners {
  onSessionUpdate?: (session: EmptyStateCarouselSession) => void;
  /** Once at most. */
  onSessionComplete?: (session: FinishedCarouselSession) => void;
}

export const useCarouselSession = ({ onSessionUpdate, onSessionComplete }: Listeners) => {
  const [startedAt] = useState(Date.now);
  const visited = useRef([1]);
  const isComplete = useRef(false);

  const session = (): EmptyStateCarouselSession => {
    const views = (slide: number) => visited.current.filter((seen) => seen === slide).length;
    return {
      currentSlide: visited.current.at(-1)!,
      slide1ViewCount: views(1),
      slide2ViewCount: views(2),
      slide3ViewCount: views(3),
      slideSequence: visited.current.join('_'),
    };
  };
  return {
    visit: (index: number) => {
      visited.current.push(index + 1);
      onSessionUpdate?.(session());
    },
    complete: (exitAction: FinishedCarouselSession['exitAction']) => {
      if (isComplete.current) return;
      isComplete.current = true;
      const sessionDurationMs = Math.max(0, Date.now() - startedAt);
      onSessionComplete?.({ ...session(), exitAction, sessionDurationMs });
    },
  };
};
