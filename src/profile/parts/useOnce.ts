import { useEffect, useRef } from 'react';

/** Acts the first time that the condition holds, and never again while the screen lives. */
export const useOnce = (condition: boolean, act: () => unknown) => {
  const hasActed = useRef(false);
  useEffect(() => {
    if (!condition || hasActed.current) return;
    hasActed.current = true;
    act();
  });
};
