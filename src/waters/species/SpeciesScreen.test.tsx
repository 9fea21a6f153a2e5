import { fireEvent, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';

import { SpeciesScreen } from './SpeciesScreen';

test('a species is told for the chosen state', async () => {
  const backend = connectBackend();
  await renderScreens(
    { SpeciesScreen },
    { params: { speciesTag: 'Brown Trout', states: ['Montana', 'Idaho'] } },
  );
  expect(await screen.findByText('Salmo trutta')).toBeTruthy();

  fireEvent.click(screen.getByText('Montana'));
  fireEvent.click(await screen.findByText('Idaho'));
  await vi.waitFor(() => expect(backend.sent('GetSpeciesContentBySpeciesAndState')).toHaveLength(2));
  expect(backend.sent('GetSpeciesContentBySpecies')).toEqual([]);
});

test('a failure is not taken for a species that nothing is known about', async () => {
  connectBackend().refuse('GetSpeciesContentBySpecies');
  await renderScreens({ SpeciesScreen }, { params: { speciesTag: 'Brown Trout' } });
  expect(await screen.findByText('Try again')).toBeTruthy();
});
