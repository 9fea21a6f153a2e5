import { parseJson } from './parseJson';

/** Where one record ends and the next begins, in a list or under its key. In a text, the quotes would be escaped. */
const BOUNDARY = /\},(?=(?:"[^"]*":)?\{")/;

/** The records that are still whole in a text that is not. */
const salvage = (text: string) =>
  text
    .slice(1)
    .split(BOUNDARY)
    .map((piece) => piece.slice(piece.indexOf('{')))
    .map((piece) => parseJson(`${piece}}`) ?? parseJson(piece) ?? parseJson(piece.slice(0, -1)));

/**
 * Reads stored JSON that holds records, as a list or by key. It never throws: what is cut off, garbled or of
 * another shape is left out, so that a damaged record harms only itself.
 */
export const readRecords = <Item>(text: string | null | undefined, isWhole: (item: Item) => boolean) => {
  if (!text) return { records: [], isDamaged: false };
  const whole = parseJson(text);
  const isReadable = typeof whole === 'object' && whole !== null;
  const found = isReadable ? Object.values(whole) : salvage(text);
  const records = (found as Item[]).filter((item) => {
    try {
      return isWhole(item);
    } catch {
      return false;
    }
  });
  return { records, isDamaged: !isReadable || records.length < found.length };
};
