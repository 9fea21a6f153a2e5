/*
 * Runs the settings screens against a fake backend and checks what the user reads, what was sent
 * and what remains in storage. Each backend test first calls connectBackend, then renders its
 * screens, acts through labels and roles, and waits for the text that answers. The last test needs
 * no screen and looks at the entries of the storage viewer directly.
 */
import { useQuery } from '@apollo/client/react';
import { GET_ROUTES } from '@libs/data-access/operations/routes';
import { ALL_HONEY_HOLES } from '@libs/data-access/operations/waypoints';
import { AUTH_KEY, RECENT_SEARCH_TERMS } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { addSpatialFile, connectBackend, sampleUser } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { Text } from 'react-native';

import type { MapStore } from '@/map/state/createMapStore';
import { useMapStore } from '@/map/state/MapContext';
import { MapProvider } from '@/map/state/MapProvider';
import { downloadProgress } from '@/map/state/offline/downloadProgress';

import { ChangeUsernameContainer } from './ChangeUsernameContainer';
import { DeleteAccount } from './DeleteAccount';
import { readEntries } from './development/storageEntries';
import { MoreContainer } from './MoreContainer';
import { ChangePasswordContainer } from './signInForms';

// Vitest lifts this call above the imports, so the screens get the mock. It stands in for the
// system's file dialog and at once returns one picked file; 'data:,' is an empty data URL.
vi.mock('expo-document-picker', () => ({
  getDocumentAsync: async () => ({ assets: [{ uri: 'data:,', name: 'canyon.gpx', mimeType: 'text/xml' }] }),
}));

/**
 * Finds by role, so it also proves that the row is a button. A string must match the whole name, a
 * pattern only part of it.
 */
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));

test('a user name is trimmed, refused with a reason, and sent once', async () => {
  const backend = connectBackend();
  await renderScreens({ ChangeUsernameContainer });
  // Presses twice without waiting in between, as a hasty user would; the list of requests at the
  // end shows that the second press sent nothing.
  const submit = async (value: string, answer: string | RegExp) => {
    fireEvent.change(screen.getByLabelText('Username'), { target: { value } });
    press('Change Username');
    press('Change Username');
    await screen.findByText(answer);
  };
  await submit('   ', 'Username cannot be blank');
  await submit('maya', /This username is taken/);
  await submit(' river2 ', 'Username has been updated to river2.');
  // Three submissions, two requests: the blank name was stopped before sending, 'maya' was refused
  // by the backend, and ' river2 ' went out without its spaces.
  expect(backend.sent('updateUser')).toEqual([{ userName: 'maya' }, { userName: 'river2' }]);
});

test('the return key leads to the next password, and one eye shows them all', async () => {
  connectBackend();
  await renderScreens({ ChangePasswordContainer });
  // The selector keeps the visibility buttons out, as their label also speaks of a password.
  const inputs = screen.getAllByLabelText<HTMLInputElement>(/Password$/, { selector: 'input' });
  const areHidden = () => inputs.map(({ type }) => type === 'password');
  act(() => inputs[0]!.focus());
  fireEvent.keyDown(inputs[0]!, { key: 'Enter' });
  expect(document.activeElement).toBe(inputs[1]);
  expect(areHidden()).toEqual([true, true, true]);
  // Presses the second eye, to show that it isn't bound to its own field.
  fireEvent.click(screen.getAllByLabelText('Tap to toggle password visibility.')[1]!);
  expect(areHidden()).toEqual([false, false, false]);
});

// Online, the request goes out and is refused; offline, none may be sent. The user gets a
// different text in each case.
test.each([
  [true, 'Something went wrong. Please try again.', [{ id: '1', reason: '' }]],
  [false, "You're offline. Try again when you have a connection.", []],
])(
  'an account that could not be deleted says so, and stays signed in (online: %s)',
  async (online, text, sent) => {
    const backend = connectBackend();
    backend.refuse('DeleteAppUser');
    await renderScreens({ DeleteAccount });
    // Goes offline only after the screen has rendered, so the connection is lost with the screen
    // already open.
    act(() => backend.setOnline(online));
    press('Delete Account');
    fireEvent.click(await screen.findByText('Delete'));
    await screen.findByText(text);
    // For arrays toMatchObject compares the length too, so the empty list does prove that nothing
    // was sent.
    expect(backend.sent('DeleteAppUser')).toMatchObject(sent);
    // A token still in storage is what staying signed in means here.
    expect(Storage.getItem(AUTH_KEY)).toBeTruthy();
  },
);

test('recent waters go only after a yes, and a failed rebuild is no success', async () => {
  connectBackend();
  await renderScreens(
    { MoreContainer },
    { providers: [MapProvider], stored: { [RECENT_SEARCH_TERMS]: '["madison"]' } },
  );
  // The sample user has no staff email, so the development section must be missing.
  expect(screen.queryByText('Feature Flags')).toBeNull();
  // A pattern, because the row's accessible name goes on after the label with the text 'Clear
  // Recent Waters'.
  press(/^Recent Waters/);
  fireEvent.click(await screen.findByText('No'));
  expect(Storage.getItem(RECENT_SEARCH_TERMS)).toBeTruthy();

  press(/^Recent Waters/);
  fireEvent.click(await screen.findByText('Yes'));
  // The terms are gone even though the rebuild after them fails; the message below reports that
  // failure.
  await waitFor(() => expect(Storage.getItem(RECENT_SEARCH_TERMS)).toBeNull());
  // These tests have no database.
  await screen.findByText('Something went wrong. Please try again.');
});

test('clearing the maps ends the progress of a download under way', async () => {
  connectBackend();
  const maps: MapStore[] = [];
  // Wraps the container to get hold of the map store that the provider gives to the screens.
  const Settings = () => {
    maps.push(useMapStore());
    return <MoreContainer />;
  };
  await renderScreens({ Settings }, { providers: [MapProvider] });
  // Puts a download under way first; without it activeDownloads could be empty from the start and
  // the test would prove nothing.
  downloadProgress(maps[0]!, 'Madison', 'Madison_1').show(40);
  press(/^Downloaded Maps/);
  fireEvent.click(await screen.findByText('Yes'));
  await waitFor(() => expect(maps[0]!.getState().activeDownloads).toEqual({}));
});

test('what an imported file holds is at once wherever waypoints and routes are shown', async () => {
  connectBackend();
  // Taken before the stub replaces it, so all other requests still reach the fetch that was in
  // place. Read inside the stub, it would call itself.
  const api = fetch;
  vi.stubGlobal('fetch', async (address: string, request?: RequestInit) => {
    if (!address.endsWith('/spatial-upload')) return api(address, request);
    const waypoints = [{ name: 'Quiet eddy', place: [-111, 45] }];
    const line = [
      [-111, 45],
      [-111, 46],
    ];
    // The waypoint and the route enter the backend only with the upload, so their titles can
    // appear only if the queries are refreshed afterwards.
    addSpatialFile(sampleUser(), { waypoints, routes: [{ name: 'Lower canyon', line }] });
    return new Response('', { status: 201 });
  });
  // Keeps both queries mounted beside the settings, like screens that are already open during the
  // import.
  const Settings = () => {
    const waypoints = useQuery(ALL_HONEY_HOLES).data?.zozedUzors ?? [];
    const routes = useQuery(GET_ROUTES).data?.routes ?? [];
    return (
      <>
        <Text>{[...waypoints, ...routes].map(({ title }) => title).join()}</Text>
        <MoreContainer />
      </>
    );
  };
  await renderScreens({ Settings }, { providers: [MapProvider] });
  press('Upload Geospatial File');
  fireEvent.click(await screen.findByText('OK'));
  await screen.findByText('File uploaded successfully!');
  // join() puts commas between the titles, waypoints first, hence the order in the pattern.
  expect(await screen.findByText(/Quiet eddy.*Lower canyon/)).toBeTruthy();
});

// Three ways to be hidden: the token is masked inside another entry's address, a waiting queue is
// known by the start of its key, even with a suffix, and the last entry by the "owner" field in
// its value.
test('the storage viewer shows neither the token nor what waits for its owner', () => {
  Storage.setItem(AUTH_KEY, 'secret-123');
  Storage.setItem('tiles', 'https://tiles.example/?token=secret-123');
  Storage.setItem('offline-mutation-queue-damaged', 'a secret spot');
  Storage.setItem('refused-tracks', '[{"geom":"secret","owner":"ada"}]');
  const entries = readEntries();
  expect(entries).toContainEqual(expect.objectContaining({ key: AUTH_KEY, isSecret: true }));
  // Each stored value contains this word, so one check covers them all. The field name isSecret
  // doesn't trip it, as the case differs.
  expect(JSON.stringify(entries)).not.toContain('secret');
});
