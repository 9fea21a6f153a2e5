import { useEffect, useEffectEvent, useState } from 'react';

export const TYPING_PAUSE_MS = 300;

/** What is typed into a search field, and the trimmed term that it is once the user pauses. */
export const useSearchTerm = (onSettled?: (term: string) => void) => {
  const [text, setText] = useState('');
  const [term, setTerm] = useState('');
  const settle = useEffectEvent((settled: string) => {
    setTerm(settled);
    if (settled) onSettled?.(settled);
  });
  useEffect(() => {
    const timer = setTimeout(() => settle(text.trim()), TYPING_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [text]);
  return { text, setText, term };
};
