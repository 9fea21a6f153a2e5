import { useRef, useState } from 'react';

import { useCommitOnSave } from './openEdits';

type CanonicalValue = string | number | null | undefined;

export interface DisplayConverters {
  /** From the stored value to the text that is shown. */
  toDisplay: (value: CanonicalValue) => string;
  /** From the text that was typed to the value that is stored. */
  toCanonical: (text: string) => string;
}

export interface ConvertedDecimalOptions extends DisplayConverters {
  canonicalValue: CanonicalValue;
  onCanonicalChange: (value: string) => void;
  onBlur?: () => void;
}

interface Edit {
  text: string;
  /** The text when the value was last known to be stored. */
  storedText: string;
  stored: CanonicalValue;
}

/** Edits a stored number in another unit. The value is reported when the field is left. */
export const useConvertedDecimalInput = ({
  canonicalValue,
  onCanonicalChange,
  toDisplay,
  toCanonical,
  onBlur,
}: ConvertedDecimalOptions) => {
  const displayed = toDisplay(canonicalValue);
  const [typed, setTyped] = useState<string>();
  const edit = useRef<Edit>(undefined);

  const begin = () => {
    edit.current ??= { text: displayed, storedText: displayed, stored: canonicalValue ?? '' };
    return edit.current;
  };
  const commit = () => {
    const { current } = edit;
    // An untouched text must not replace its value: 100 CFS show as 2.83 m³/s, which are 99.9 CFS.
    if (!current || current.text === current.storedText) return;
    const value = toCanonical(current.text.trim() && current.text);
    const isNew = value !== current.stored;
    Object.assign(current, { storedText: current.text, stored: value });
    if (isNew) onCanonicalChange(value);
  };
  useCommitOnSave(commit);

  return {
    value: typed ?? displayed,
    onFocus: () => setTyped(begin().text),
    onChangeText: (text: string) => {
      begin().text = text;
      setTyped(text);
    },
    onBlur: () => {
      commit();
      edit.current = undefined;
      setTyped(undefined);
      onBlur?.();
    },
  };
};
