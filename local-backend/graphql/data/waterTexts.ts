import { vary } from './vary';

const sections = (name: string, kind: string): [label: string, html: string][] => [
  [
    'Overview',
    `<p>The ${name} runs through open ranch land and pine forest. Mornings on this ${kind} are calm; the wind rises after noon.</p>`,
  ],
  ['Access Points', '<ul><li>The bridge by the highway</li><li>The old ferry landing</li></ul>'],
  [
    'Sections',
    '<p><strong>Upper:</strong> narrow and quick.<br><strong>Lower:</strong> wide, with gravel bars.</p>',
  ],
  ['Gear Recommendations', '<p>A boat that takes a knock, a throw bag and dry clothes.</p>'],
  ['Fishing Methods and Approaches', '<p>Dry flies in the evening, nymphs along the drop-offs by day.</p>'],
  ['Popular Fishing Spots', '<p>Below the second bridge and at the mouths of the side creeks.</p>'],
  ['Safety Considerations', '<p>Fallen trees move with every flood. Look before you run a bend.</p>'],
  ['Conservation and Environmental Considerations', '<p>Clean, drain and dry your boat.</p>'],
];

export const describe = (name: string, isRiver: boolean) => ({
  // As an editor pastes it.
  description: `<p style="letter-spacing: 1%; border-width: auto; border-radius: auto">${name}: a fine ${isRiver ? 'river' : 'lake'} for a day out.</p>`,
  descriptionJson: sections(name, isRiver ? 'river' : 'lake').map(([label, html]) => ({ label, html })),
});

export const stateRegulations = [
  {
    id: 1,
    name: 'Fish, Wildlife and Parks',
    description: 'Licences, seasons and limits.',
    url: 'https://regulations.example/mt',
    phone: '406-555-0100',
    state: 'MT',
  },
  // Without a name of its own.
  { id: 2, name: '', description: 'Boating rules.', url: 'https://regulations.example/boats', state: 'MT' },
];

const kinds = [
  { type: 'TRANSPORTATION', name: 'Shuttles', description: 'Moves your car while you paddle.' },
  { type: 'TRANSPORTATION', name: 'Taxi', description: 'Brings up to six people and their boats back.' },
  { type: 'TRANSPORTATION', name: 'Bike Return', description: 'A bike waits for you at the take-out.' },
  { type: 'FLY_FISHING_REPORT', name: 'Fishing Report', description: 'Every Friday.' },
  { type: 'SHOP', name: 'River Shop', description: 'no description' },
  { type: 'REGULATION', name: 'Permit Office', description: 'Permits for the canyon.' },
  { type: 'Nearby Facilities', name: 'Town Park', description: 'Showers and water.' },
  { type: null, name: 'Friends', description: 'A club that looks after the water.' },
];

export const resources = (id: number, water: string) =>
  kinds
    .filter((_, i) => vary(id, i, 3) < 0.75)
    .map(({ type, name, description }, i) => ({
      id: id * 10 + i,
      type,
      name: `${water} ${name}`,
      description,
      url: 'https://resources.example',
      phone: '406-555-0110, 406-555-0111',
      isFlagged: i === 6,
      address: '12 River Road',
    }));
