import { formatCoordinatesForDisplay } from './waypoint';
import { labelsOf, toggleTag } from './waypointData';
import { initialFormData, validateForm } from './waypointForm';

const chosen = { type: 'Point', coordinates: [-122.676207, 45.523064] };
const stored = JSON.stringify(chosen);

test.each([
  [{ title: '' }, 'default', {}, { title: 'Name is missing. Valid location is required' }],
  [{}, 'default', { stored: 'POINT(1 2)' }, { title: 'Existing location data is corrupted' }],
  [{}, 'default', { stored: 'POINT(1 2)', chosen }, null],
  [{}, 'rapids', { stored }, null],
  [{ submitForUgc: true }, 'rapids', { stored }, { class: 'Class is required' }],
  [{ submitForUgc: true, data: { type: [] } }, 'hazard', { chosen }, { type: 'Type is required' }],
])('the form %j of a %s at %j', (form, type, place, errors) => {
  expect(validateForm({ ...initialFormData, title: 'Eddy', ...form }, type, place)).toEqual(errors);
});

test('a choice of one replaces its entry, once it holds no more than one', () => {
  expect(toggleTag(['Wave'], 'Hole', 1)).toEqual(['Hole']);
  expect(toggleTag(['Wave'], 'Wave', 1)).toEqual([]);
  expect(toggleTag(['Wave', 'Splat'], 'Hole', 1)).toEqual(['Wave', 'Splat', 'Hole']);
  expect(toggleTag(['Wave'], 'Hole')).toEqual(['Wave', 'Hole']);
});

test('details and places in words', () => {
  const data = {
    amenities: ['Bathrooms'],
    number_of_campsites: ['1-5'],
    parking_spaces: [],
    difficulty: '2',
  };
  expect(labelsOf(data)).toEqual(['1-5 Campsites', 'Bathrooms']);
  expect([stored, '{}', null].map(formatCoordinatesForDisplay)).toEqual([
    '45.52306, -122.67621',
    'Invalid coordinates',
    'Invalid coordinates',
  ]);
});
