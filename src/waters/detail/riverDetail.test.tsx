import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { connectBackend, newUserToken } from '@testing/backend';
import { holdBack } from '@testing/holdBack';
import { renderScreens } from '@testing/renderScreens';

import { ProfileRiverDetailNavigator, RiverDetailNavigator } from './RiverDetailNavigator';

test("the page fills with the server's record, leads to its comments, and takes back a bookmark that fails", async () => {
  const backend = connectBackend();
  await renderScreens(
    { RiverDetail: RiverDetailNavigator },
    { params: { water: { id: 1, name: 'Madison' } } },
  );
  await screen.findByText('130.5 miles');
  await screen.findByText(/^-?[\d.]+°F$/);
  screen.getByText('Madison River Shuttles');
  expect(screen.queryByText('Fishing Reports')).toBeNull();

  backend.refuse('updateFavoriteWater');
  const bookmark = screen.getByLabelText(/favorite\.$/);
  const before = bookmark.getAttribute('aria-label');
  fireEvent.click(bookmark);
  expect(bookmark.getAttribute('aria-label')).not.toBe(before);
  await screen.findByText(/bookmarks couldn't be changed/);
  await waitFor(() => expect(bookmark.getAttribute('aria-label')).toBe(before));

  fireEvent.click(await screen.findByText('Show All Comments'));
  await screen.findByText('Comments on Madison River');
});

test('a bookmark without a signal fails at once, and one whose answer is lost counts', async () => {
  const backend = connectBackend();
  await renderScreens(
    { RiverDetail: RiverDetailNavigator },
    { params: { water: { id: 1, name: 'Madison' } }, token: await newUserToken() },
  );
  await screen.findByText('130.5 miles');
  act(() => backend.setOnline(false));
  fireEvent.click(screen.getByLabelText('Tap to favorite.'));
  await screen.findByText(/You're offline/);
  await screen.findByLabelText('Tap to favorite.');

  act(() => backend.setOnline(true));
  backend.loseAnswer('updateFavoriteWater');
  fireEvent.click(screen.getByLabelText('Tap to favorite.'));
  await backend.answered();
  screen.getByLabelText('Tap to unfavorite.');
  expect(screen.queryByText(/bookmarks couldn't be changed/)).toBeNull();
  expect(backend.sent('updateFavoriteWater')).toHaveLength(1);

  const release = holdBack('updateFavoriteWater');
  fireEvent.click(screen.getByLabelText('Tap to unfavorite.'));
  fireEvent.click(screen.getByLabelText('Tap to favorite.'));
  release();
  await waitFor(() => expect(backend.sent('updateFavoriteWater')).toHaveLength(3));
  await act(backend.answered);
  screen.getByLabelText('Tap to unfavorite.');
});

test('without the server it shows what it was given: long texts folded, and four of a list', async () => {
  const backend = connectBackend();
  backend.refuse('bodyOfWater');
  backend.refuse('getWeather');
  const resources = [1, 2, 3, 4, 5].map((id) => ({
    id,
    type: 'SHOP',
    name: `Shop ${id}`,
    geometry: id === 5 ? '{"type":"Point","coordinates":[-111,45]}' : 'nonsense',
  }));
  const water = { id: 1, name: 'Madison', description: 'x'.repeat(501), resources };
  await renderScreens({ RiverDetail: ProfileRiverDetailNavigator }, { params: { water } });
  await screen.findByText('Weather unavailable');
  await screen.findByText("The details of this water couldn't be loaded.");
  expect(screen.queryByLabelText('Preview is loading.')).toBeNull();
  for (const text of ['Fishing Reports', 'See More', 'Shop 4']) screen.getByText(text);
  expect(screen.queryByText(/Shop 5|Get directions|Community Notes/)).toBeNull();
  fireEvent.click(screen.getByText('See All 5 Gear Shops'));
  screen.getByText('Get directions');
});
