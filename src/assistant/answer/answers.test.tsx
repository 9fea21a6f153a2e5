import { render } from '@testing-library/react';

import { type ChatEntity, mapOfEntities } from '@/assistant/model/ChatEntity';

import { EntityLinks } from './EntityLinks';
import { Markdown } from './Markdown';
import { parseAnswer } from './parseAnswer';

const entitiesMap = mapOfEntities([
  { uuid: 'ruby', name: 'Ruby', type: 'water' },
  { uuid: 'ramp', name: 'Ruby Ramp (North)', type: 'poi' },
] as ChatEntity[]);

const links = { entitiesMap, open: () => undefined };

const draw = (answer: string) => {
  const { container } = render(
    <EntityLinks value={links}>
      <Markdown tokens={parseAnswer(answer)!} />
    </EntityLinks>,
  );
  const all = (selector: string) => [...container.querySelectorAll(selector)].map((each) => each.textContent);
  return { text: container.textContent, links: all('[role=link]'), headings: all('[role=heading]'), all };
};

test('an ordinary answer keeps its headings, lists, code and signs', () => {
  const { text, headings } = draw('## Today\nLow, 5 <b & rising\n* one\n* two\n\n3. three\n\n```\na\nb\n```');
  expect(headings).toEqual(['Today']);
  expect(text).toBe('TodayLow, 5 <b & rising•one•two3.threea\nb');
});

test('names, web pages and the support are links', () => {
  const answer =
    'The **ruby**, not Rubyville: Ruby Ramp (North), [here](entity://ramp), `Ruby`, [guide](https://a.example), tandrel://intercom';
  expect(draw(answer).links).toEqual(['ruby', 'Ruby Ramp (North)', 'here', 'guide', 'tandrel://intercom']);
});

test.each([
  ['<script>alert(1)</script>', '<script>alert(1)</script>'],
  ['Hi <img src=x onerror="alert(1)">', 'Hi <img src=x onerror="alert(1)">'],
  [
    '[a](javascript:alert(1)) [b](tandrel://map/quickaction) [c](entity://unknown) ![d](file:///x)',
    'a b c d',
  ],
])('%s is harmless text', (answer, shown) => {
  const { text, links: found, all } = draw(answer);
  expect([text, found, all('script, img, a')]).toEqual([shown, [], []]);
});

test('line breaks and signs of pages are translated, also in tables', () => {
  expect(draw('Flow<br>512 cfs &amp; rising').text).toBe('Flow\n512 cfs & rising');
  expect(draw('Low\n\n<br>\n**High**').text).toBe('Low\nHigh');
  expect(draw('- one\n  <br>\n  two').text).toBe('•one\n\ntwo');
  expect(draw('| a |\n|---|\n| 5 &lt; 6<br/>`&lt;` |').text).toBe('a5 < 6\n&lt;');
});

test('a long run of blanks, as of a model that is stuck, is no work for the parser', () => {
  const blanks = ' '.repeat(100_000);
  expect(draw(`*Low*${blanks}now`).text).toBe('Low now');
});

test.each(['[', '[a](', '*a ', '> ', '- '])('100 KB of "%s" are not drawn as markup', (mark) => {
  expect(parseAnswer(mark.repeat(100_000 / mark.length))).toBeUndefined();
});
