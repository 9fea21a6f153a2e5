import { Lexer, type MarkedToken } from 'marked';

/** The parser's time grows with the square of these. No real answer comes near the limit. */
const MARKS = /[[\]*_~`<>\\]/g;
const MOST_MARKS = 1200;
/** A list or a quotation within a list within a list…: each level reads the rest again. */
const DEEP_NESTING = /(?:(?:[-+*>]|\d{1,9}[.)])[ \t]{1,4}){8}/;

const looksLikeMarkdown = (text: string) => /[*_#`[\]()]|^([-•]|\d+\.)\s/m.test(text);

export const SUPPORT_LINKS = ['quillmereapp://intercom', 'tandrel://intercom'];

/** The tree of an answer; nothing for one that is shown as it stands. */
export const parseAnswer = (text: string) => {
  const isWorthIt = looksLikeMarkdown(text) || SUPPORT_LINKS.some((link) => text.includes(link));
  if (!isWorthIt || (text.match(MARKS)?.length ?? 0) > MOST_MARKS || DEEP_NESTING.test(text))
    return undefined;
  try {
    return new Lexer({ gfm: true, breaks: true }).lex(text.replaceAll(/^( *)• /gm, '$1- ')) as MarkedToken[];
  } catch {
    return undefined; // it is still worth reading
  }
};
