import { useRef, useState } from 'react';

/** Runs one at a time: a call during another does nothing, also before the button is drawn as busy. */
export const useAction = <Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) => {
  const running = useRef(false);
  const [isRunning, setRunning] = useState(false);
  const run = async (...args: Args) => {
    if (running.current) return;
    running.current = true;
    setRunning(true);
    try {
      await action(...args);
    } finally {
      running.current = false;
      setRunning(false);
    }
  };
  return [run, isRunning] as const;
};
