import { page } from '../http/page';
import type { Route } from '../http/router';

const articles = [
  [
    'river-guide',
    'A guide to the rivers of the valley',
    'Put-ins, take-outs and what to expect between them, reach by reach.',
  ],
  ['reading-a-gauge', 'How to read a river gauge', 'What flow and stage tell you, and what they leave out.'],
] as const;

/** The web pages that the assistant names as its sources. */
export const articleRoutes = articles.map(([name, title, description]): Route => [
  'GET',
  `/articles/${name}`,
  () =>
    page(
      title,
      `<meta property="og:title" content="${title}">
<meta property="og:description" content="${description}">
<meta property="og:site_name" content="Valley Paddler">
<p>${description}</p>`,
    ),
]);
