import { vary } from './vary';

/** Shows everything to everybody. */
export const openProfile = {
  showBio: true,
  showHomeRegion: true,
  showPaddleTypes: true,
  showWaters: true,
  showActivity: true,
};

const names: [userName: string, firstName?: string, lastName?: string][] = [
  ['ana.reyes', 'Ana', 'Reyes'],
  ['bo', 'Bo', 'Lindgren'],
  ['cleo_m', 'Cleo', 'Marsh'],
  ['dev.on.water', 'Dev', 'Patel'],
  ['elin', 'Elin', 'Storm'],
  ['finn.g', 'Finn', 'Gallagher'],
  ['grace', 'Grace', 'Whitehorse'],
  // Some never told their names.
  ['iris', 'Iris'],
  ['driftless'],
];

const regions = ['MT', 'ID', 'WY', 'BC', 'NZ-OTA'];
const crafts = ['class_iv_kayaker', 'canoe', 'sup', 'drift_boat', 'touring_kayak'];

/** People of the community: they write, paddle and form groups, but nobody signs in as one of them. */
export const neighbours = names.map(([userName, firstName, lastName], i) => ({
  userName,
  firstName,
  lastName,
  uuid: `6f1de0a4-52c1-4c0e-9a55-1f7a3b0c2d${i + 11}`,
  id: String(i + 11),
  // Who has told no name either would be a question mark.
  avatarUrl: i % 3 === 2 && firstName ? null : `/pictures/face-${userName}.png`,
  homeRegion: regions[i % regions.length],
  paddleTypes: [crafts[i % crafts.length]!, crafts[(i + 2) % crafts.length]!],
  bio: i % 2 ? null : 'On the water whenever the gauge says so.',
  // Waters by their ids: the first ones are the region's rivers.
  favoritebodiesofwater: Array.from({ length: 8 }, (_, id) => String(id + 1)).filter(
    (id) => vary(i, Number(id)) < 0.5,
  ),
  ...(i % 4 !== 3 && openProfile),
}));

/** They do nothing but belong to one group, whose members thus fill more than a page. */
export const crowd = ['Otto', 'Pip', 'Quill', 'Ruth', 'Ugo', 'Vic', 'Zoe']
  .flatMap((firstName) =>
    ['Huxley', 'Judd', 'Koch', 'Pruitt', 'Quigg', 'Tuft', 'Voss'].map((lastName) => ({
      firstName,
      lastName,
    })),
  )
  .map((name, i) => ({
    ...name,
    userName: `${name.firstName}.${name.lastName}`.toLowerCase(),
    uuid: `6f1de0a4-52c1-4c0e-9a55-1f7a3b0c2d${i + 41}`,
    id: String(i + 41),
  }));
