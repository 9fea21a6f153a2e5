import { fireEvent, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { useState } from 'react';
import { Text } from 'react-native';

import { SharedItemHandler } from './SharedItemHandler';

vi.mock('@/map/state/MapContext', () => ({ useMapStore: () => undefined }));

const Link = () => {
  const [isOpen, setIsOpen] = useState(false);
  if (!isOpen) return <Text onPress={() => setIsOpen(true)}>Open</Text>;
  return <SharedItemHandler kind="waypoint" id="theirs" onClose={() => setIsOpen(false)} />;
};

test('offline, a shared item is asked about, and accepting it fails at once', async () => {
  const backend = connectBackend();
  await renderScreens({ Link });
  backend.setOnline(false);
  fireEvent.click(screen.getByText('Open'));
  fireEvent.click(await screen.findByText('Accept'));
  await screen.findByText(/You're offline/);
  expect(screen.queryByText('Accept')).toBeNull();
});
