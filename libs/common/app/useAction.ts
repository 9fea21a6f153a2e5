import { useRef, useState } from 'react';

/**
 * Runs one at a time: a call during another does nothing, also before the button is drawn as busy. It completes with
 * what the action returns.
 */
export const useAction = <Args extends unknown[], Result>(action: (...args: Args) => Promise<Result>) => {
  const running = useRef(false);
  const [isRunning, setRunning] = useState(false);
  const run = async (...args: Args) => {
    if (running.current) return undefined;
    running.current = true;
    setRunning(true);
    try {
      return await action(...args);
    } finally {
      running.current = false;
      setRunning(false);
    }
  };
  return [run, isRunning] as const;
};
