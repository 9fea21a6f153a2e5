import { detailSections } from './detailSections';

test('details show the words and the keys of all forms alike, and leave out what is missing', () => {
  const sections = detailSections(
    {
      uuid: '1',
      fishHabitats: ['logsBranches', 'Cut Bank'],
      hatches: ['PMDs'],
      smells: [],
      algaeColor: 'lightGreen',
      flowAmount: 250,
      waterTemp: '55',
      reddsPresence: false,
      notes: '',
    },
    'CFS',
  );
  expect(
    sections.map(({ title, rows }) => [
      title,
      ...rows.flat().map(({ label, value }) => `${label}: ${value}`),
    ]),
  ).toEqual([
    ['Fish Information', 'Habitats: Logs branches, cut bank', 'Hatches: Pmds'],
    ['Water Information', 'Flow: 250 CFS', 'Water Temp.: 55 °F', 'Algae Color: Light Green'],
  ]);
});
