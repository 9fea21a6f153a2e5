import { useDebouncedValue } from '@libs/ui/useDebouncedValue';
import { useEffect, useEffectEvent, useState } from 'react';

export const TYPING_PAUSE_MS = 300;

/** What is typed into a search field, and the trimmed term that it is once the user pauses. */
export const useSearchTerm = (onSettled?: (term: string) => void) => {
  const [text, setText] = useState('');
  const settled = useDebouncedValue(text, TYPING_PAUSE_MS);
  const tell = useEffectEvent((term: string) => onSettled?.(term));
  useEffect(() => {
    if (settled.trim()) tell(settled.trim());
  }, [settled]);
  return { text, setText, term: settled.trim() };
};
