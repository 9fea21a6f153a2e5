import type { DisplayConverters, StoredNumber } from '@libs/common/format/typedNumbers';
import { useRef, useState } from 'react';
import { type KeyboardTypeOptions, Platform } from 'react-native';

import { useCommitOnSave } from './openEdits';

export interface ConvertedDecimalOptions extends DisplayConverters {
  canonicalValue: StoredNumber;
  onCanonicalChange: (value: string) => void;
  onBlur?: () => void;
}

interface Edit {
  text: string;
  /** The text when the value was last known to be stored. */
  storedText: string;
}

/** On iPhones only this one has a minus, on Android the decimal one lacks it. */
const signedKeyboard: KeyboardTypeOptions = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric';

/** Edits a stored number in another unit. The value is reported when the field is left. */
export const useConvertedDecimalInput = ({
  canonicalValue,
  onCanonicalChange,
  toDisplay,
  toCanonical,
  isSigned,
  onBlur,
}: ConvertedDecimalOptions) => {
  const displayed = toDisplay(canonicalValue);
  const [typed, setTyped] = useState<string>();
  /** On a phone the field isn't left by a save, and "12,5" stands there for a stored 12.5. */
  const [committed, setCommitted] = useState<string>();
  const edit = useRef<Edit>(undefined);

  const begin = () => {
    edit.current ??= { text: displayed, storedText: displayed };
    return edit.current;
  };
  const commit = () => {
    const { current } = edit;
    // An untouched text must not replace its value: 100 CFS show as 2.83 m³/s, which are 99.9 CFS.
    const text = current?.text.trim() ?? '';
    if (!current || text === current.storedText) return;
    current.storedText = text;
    setCommitted(text);
    onCanonicalChange(toCanonical(text));
  };
  useCommitOnSave(commit, typed !== undefined && typed !== displayed && typed.trim() !== committed);

  const keyboardType: KeyboardTypeOptions = isSigned ? signedKeyboard : 'decimal-pad';
  return {
    keyboardType,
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
      setCommitted(undefined);
      onBlur?.();
    },
  };
};
