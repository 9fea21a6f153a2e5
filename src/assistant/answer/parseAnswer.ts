import { Lexer, type MarkedToken, Tokenizer } from 'marked';

/** The parser's time grows with the square of these. No real answer comes near the limit. */
const MARKS = /[[\]*_~`<>\\]/g;
const MOST_MARKS = 1200;
/** A list or a quotation within a list within a list…: each level reads the rest again. */
const DEEP_NESTING = /(?:(?:[-+*>]|\d{1,9}[.)])[ \t]{1,4}){8}/;

/** Models write them when they get stuck, and the parser's time grows with the square of these, too. */
const LONG_BLANKS = /[^\S\n]{100,}/g;

/** What models write of a page's markup. All the rest of it stays text. */
const signs: Record<string, string> = {
  '&amp;': '&',
  '&lt;': '<',
  '&gt;': '>',
  '&quot;': '"',
  '&#39;': "'",
  '&nbsp;': ' ',
};
const SIGN = new RegExp(Object.keys(signs).join('|'), 'g');
export const withSigns = (text: string) => text.replace(SIGN, (sign) => signs[sign]!);
export const isLineBreak = (markup: string) => /^<br\s*\/?>\s*$/i.test(markup);

const looksLikeMarkdown = (text: string) => /[*_#`[\]()]|^([-•]|\d+\.)\s|<br|&\w+;/im.test(text);

export const SUPPORT_LINKS = ['quillmereapp://intercom', 'tandrel://intercom'];

/** Leaves markup within its paragraph. A line of it would else take the next ones along, as one text. */
class AnswerTokenizer extends Tokenizer {
  override html() {
    return undefined;
  }
}

/** The tree of an answer; nothing for one that is shown as it stands. */
export const parseAnswer = (answer: string) => {
  const text = answer.replace(LONG_BLANKS, ' ');
  const isWorthIt = looksLikeMarkdown(text) || SUPPORT_LINKS.some((link) => text.includes(link));
  if (!isWorthIt || (text.match(MARKS)?.length ?? 0) > MOST_MARKS || DEEP_NESTING.test(text))
    return undefined;
  try {
    const lexer = new Lexer({ gfm: true, breaks: true, tokenizer: new AnswerTokenizer() });
    return lexer.lex(text.replaceAll(/^( *)• /gm, '$1- ')) as MarkedToken[];
  } catch {
    return undefined; // it is still worth reading
  }
};
