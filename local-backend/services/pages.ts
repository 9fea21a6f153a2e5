import { page } from '../http/page';
import type { Route } from '../http/router';

/** Any path below `/sites`, as deep as the app's links go. */
const outsidePaths = [1, 2, 3, 4, 5, 6].flatMap((depth) => {
  const path = `/sites${Array.from({ length: depth }, (_, index) => `/{part${index}}`).join('')}`;
  return [path, `${path}/`];
});

const texts: [path: string, title: string, content: string][] = [
  [
    '/terms-and-conditions',
    'Terms and conditions',
    `<p>Water levels, rapids and weather change faster than any map. Look before you launch, wear a life jacket,
     and respect private land and local rules.</p>
     <p>What you add to the app stays yours. What you share in public, others may see and use on their trips.</p>`,
  ],
  [
    '/privacy-policy',
    'Privacy policy',
    `<p>Your journal, routes and waypoints are yours alone until you share them. Your position is used to show
     where you are, to record routes that you start, and to warn you of hazards that you ask to be warned of.</p>
     <p>You can delete your account and all that belongs to it in the app's settings.</p>`,
  ],
  [
    '/contact',
    'Contact us',
    `<p>Questions, a missing boat ramp, an idea? Write to
     <a href="mailto:support@tandrel.example">support@tandrel.example</a>. We answer within two working days.</p>`,
  ],
  [
    '/gillmark',
    'Gillmark',
    `<p>No two trout have the same spots. From anglers' photos, scientists learn where single fish go, how they
     grow and how long they live.</p>`,
  ],
  [
    '/features/gillmark',
    'Your journal and Gillmark',
    `<p>Opt in, and each trout that you log with a photo and a place is shared without your name.</p>`,
  ],
  [
    '/endangered-rivers',
    'Most endangered rivers',
    `<p>Each year ten rivers are named whose future will be decided in the months to come, and what everybody can
     do for them.</p>`,
  ],
  ...outsidePaths.map((path): [string, string, string] => [
    path,
    'Another site',
    '<p>In a release this link leads to the site of an agency or a partner.</p>',
  ]),
];

/** The reel maker's shop, which shows what it was asked for. As plain text, since the engraving is the user's. */
const orderPage: Route = [
  'GET',
  '/products/{product}',
  ({ url, params }) =>
    new Response([params['product'], ...[...url.searchParams].map((pair) => pair.join(': '))].join('\n'), {
      headers: { 'content-type': 'text/plain; charset=utf-8' },
    }),
];

/** The web pages that the app links to. */
export const pageRoutes: Route[] = [
  ...texts.map(([path, title, content]): Route => ['GET', path, () => page(title, content)]),
  orderPage,
];
