import { contrast } from './contrast';
import { sets, type TokenName } from './tokens';

const surfaces: TokenName[] = ['background-neutral-01', 'background-neutral-02', 'background-neutral-03'];
const brandOrAccent = ['01', '02', '03'] as const;
const chips = [
  'cloud',
  'cobalt',
  'events',
  'fishing-access',
  'gray-green',
  'lime',
  'ochre',
  'orange',
  'rust',
  'waterways',
] as const;

/** Each text colour with the backgrounds it stands on. Disabled text needs no contrast. */
const pairs: [TokenName, TokenName[]][] = [
  ...(
    [
      'text-neutral-01',
      'text-neutral-02',
      'text-neutral-03',
      'text-neutral-04',
      'text-primary',
      'text-brand-01',
      'text-brand-02',
      'text-brand-03',
      'text-accent-01',
      'text-accent-02',
      'text-accent-03',
      'text-accent-04',
      'text-danger-01',
      'text-danger-03',
      'text-negative',
      'text-success-01',
      'text-warning-03',
      'text-rer-azez-zuzadeza-primary',
      'text-utilities-shopping-services-chip',
    ] as const
  ).map((text): [TokenName, TokenName[]] => [text, surfaces]),
  ...brandOrAccent.flatMap((step): [TokenName, TokenName[]][] => [
    [`text-brand-on-brand-${step}`, [`background-brand-${step}`]],
    [`text-accent-on-accent-${step}`, [`background-accent-${step}`]],
    [`text-danger-on-danger-${step}`, [`background-danger-${step}`]],
  ]),
  ...chips.map((chip): [TokenName, TokenName[]] => [
    `text-utilities-${chip}-chip`,
    [`background-utilities-${chip}-chip`],
  ]),
  ['text-accent-on-accent-04', ['background-accent-04']],
  ['text-on-accent-01', ['background-accent-01']],
  ['text-on-brand-01', ['background-brand-01']],
  ['text-success-on-success-01', ['background-success-02']],
  ['text-accent-01', ['background-success-02']],
  ['text-warning-on-warning-01', ['background-warning-02']],
  ['text-warning-on-warning-02', ['background-warning-02']],
  ['text-utilities-cloud-chip', ['background-success-03']],
  ['text-utilities-danger-chip', ['icon-warning-03']],
  ['text-brand-02', ['background-info-02']],
  ['text-neutral-01', ['background-info-01', 'background-utilities-teal-chip', 'background-neutral-04']],
  ['text-light-01', ['background-secondary-fab-text-01', 'background-dark-01']],
  ['text-neutral-01-light', ['background-neutral-01-dark', 'background-brand-01']],
  ['text-neutral-01-light', ['background-rer-azez-zuzadeza-primary']],
];

test.each([
  ['QM', 'light'],
  ['QM', 'dark'],
  ['TD', 'light'],
  ['TD', 'dark'],
] as const)('text can be read on its backgrounds: %s %s', (brand, scheme) => {
  const colors = sets[brand][scheme];
  const weak = pairs.flatMap(([text, backgrounds]) =>
    backgrounds
      .map((background) => ({ text, background, ratio: contrast(colors[text], colors[background]) }))
      .filter(({ ratio }) => ratio < 4.5)
      .map(({ background, ratio }) => `${text} on ${background}: ${ratio.toFixed(2)}`),
  );
  expect(weak).toEqual([]);
});
