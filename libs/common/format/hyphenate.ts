const softHyphen = '\u00AD';

/** Marks where a long word may break at the end of a line: after a vowel that a consonant and a vowel follow. */
export const hyphenate = (text: string) =>
  text.replace(/[a-z\u00C0-\u024F]{7,}/gi, (word) =>
    word.replace(/([a-z][aeiouy])(?=[^aeiouy][aeiouy][a-z])/gi, `$1${softHyphen}`),
  );
