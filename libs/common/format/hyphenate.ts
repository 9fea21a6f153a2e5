const softHyphen = '\u00AD';

/** Marks where a long word may break at the end of a line: after a vowel that a consonant and a vowel follow. */
export const hyphenate = (text: string) =>
  text.replace(/\p{L}{7,}/gu, (word) =>
    word.replace(/(?<=\p{L}[aeiouy])(?=[^aeiouy][aeiouy]\p{L})/giu, softHyphen),
  );
