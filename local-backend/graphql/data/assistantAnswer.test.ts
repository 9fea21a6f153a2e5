// @vitest-environment node
import { answerTo } from './assistantAnswer';

test.each([
  ['How is the Gallatin near Ennis?', 'Gallatin River'],
  ['Can I wade the Ruby Creek?', 'Ruby Creek'],
  // Neither the Ruby River is meant, nor Elk, Trail or Spring Creek.
  ['Is the elk trail to Ennis dry in spring, and worth a ruby?', 'Madison River'],
])('"%s" is about the %s', (question, water) => {
  expect(answerTo(question).content).toContain(`## ${water} today`);
});
