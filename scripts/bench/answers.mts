// How long the assistant's answers take to parse, hostile ones included.
import { parseAnswer } from '../../src/assistant/answer/parseAnswer';
import { ms, tell, timed } from './support/figures';

let longest = 0;
for (const mark of [
  '[',
  '[a](',
  '![',
  '*a ',
  '_a',
  '**a*',
  '`',
  '> ',
  '<a ',
  '- ',
  '1. ',
  '(',
  '# a\n',
  '|a',
  'a@',
  ' ',
])
  for (const count of [400, 600, 1200, 100_000 / mark.length]) {
    const answer = `(\n${mark.repeat(count)}`.padEnd(100_000, ' river');
    const time = await timed(async () => parseAnswer(answer));
    longest = Math.max(longest, time);
  }
tell('the slowest of 64 hostile answers of 100 KB', ms(longest));
