import { RECENT_SPECIES_SELECTIONS } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';

import { formatFiltersArray, withLabelToggled } from './filterRules';
import { keepRecentSpecies, readRecentSpecies } from './species/recentSpecies';

test.each([
  [['III+', 'Campsite'], 'IV', ['Campsite', 'IV']],
  [['Campsite', 'IV'], 'IV', ['Campsite']],
  [['IV', 'Campsite'], 'Lodging', ['IV', 'Campsite', 'Lodging']],
])('%j with a press on %s is %j', (before, label, after) => {
  expect(withLabelToggled(before, label)).toEqual(after);
});

test('analytics hear of access, species and rapids, in that order', () => {
  expect(formatFiltersArray(['Brook Trout'], ['IV+', 'Campsite', 'Walk-In Access'])).toEqual([
    'walk-InAccess_amenitiesAndAccess',
    'brookTrout_species',
    'iV+_maxRapidClass',
  ]);
});

test.each([
  ['{', []],
  ['{"a":1}', []],
  ['["Carp",3,null]', ['Carp']],
])('recent species stored as %s are %j', (stored, recent) => {
  Storage.setItem(RECENT_SPECIES_SELECTIONS, stored);
  expect(readRecentSpecies()).toEqual(recent);
});

test('the five latest species are kept, each once', () => {
  Storage.setItem(RECENT_SPECIES_SELECTIONS, '["a","b","c","d","e"]');
  keepRecentSpecies(['c', 'f']);
  expect(readRecentSpecies()).toEqual(['f', 'c', 'a', 'b', 'd']);
});
