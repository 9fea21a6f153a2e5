import type { ChatEntity, EntitiesMap } from '@/assistant/model/ChatEntity';

type TextSegment = { type: 'text'; content: string } | { type: 'link'; content: string; entity: ChatEntity };

const escape = (text: string) => text.replaceAll(/[.*+?^${}()|[\]\\]/g, '\\$&');
const isLetter = (character = '') => /[\p{L}\p{N}]/u.test(character);

/** Cuts a text at the names in the map: whole words in any case, the longest name first. */
export const linkifyText = (text: string, entitiesMap: EntitiesMap): TextSegment[] => {
  const names = [...new Set(entitiesMap.values())]
    .map(({ name }) => name)
    .toSorted((a, b) => b.length - a.length);
  const segments: TextSegment[] = [];
  let done = 0;
  const found = names.length > 0 ? text.matchAll(new RegExp(names.map(escape).join('|'), 'gi')) : [];
  for (const { 0: content, index } of found) {
    const entity = entitiesMap.get(content.toLowerCase());
    if (!entity || isLetter(text[index - 1]) || isLetter(text[index + content.length])) continue;
    if (index > done) segments.push({ type: 'text', content: text.slice(done, index) });
    segments.push({ type: 'link', content, entity });
    done = index + content.length;
  }
  if (done < text.length) segments.push({ type: 'text', content: text.slice(done) });
  return segments;
};
