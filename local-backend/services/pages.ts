import { page } from '../http/page';
import type { Route } from '../http/router';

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
    '/endangered-rivers',
    'Most endangered rivers',
    `<p>Each year ten rivers are named whose future will be decided in the months to come, and what everybody can
     do for them.</p>`,
  ],
];

/** The brand's web pages that the app links to. */
export const pageRoutes: Route[] = texts.map(([path, title, content]) => [
  'GET',
  path,
  () => page(title, content),
]);
