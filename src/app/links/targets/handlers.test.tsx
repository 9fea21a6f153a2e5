import { useQuery } from '@apollo/client/react';
import { MY_WATERS } from '@libs/data-access/operations/myWaters';
import { fireEvent, screen } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { type ComponentType, useState } from 'react';
import { Text } from 'react-native';

import { MapProvider } from '@/map/state/MapProvider';

import { MapTargetHandler } from './MapTargetHandler';
import { SharedItemHandler } from './SharedItemHandler';

type Props = { onClose: () => void };
const Waypoint = (props: Props) => <SharedItemHandler kind="waypoint" id="theirs" {...props} />;
const Route = (props: Props) => <SharedItemHandler kind="route" id="theirs" {...props} />;
const Water = (props: Props) => <MapTargetHandler kind="waterbody" id="987654" {...props} />;

const showLink = (Handler: ComponentType<Props>) => {
  const Link = () => {
    const [isOpen, setIsOpen] = useState(false);
    if (!isOpen) return <Text onPress={() => setIsOpen(true)}>Open</Text>;
    return <Handler onClose={() => setIsOpen(false)} />;
  };
  return renderScreens({ Link }, { providers: [MapProvider] });
};

test('offline, a shared item is asked about, and accepting it fails at once', async () => {
  const backend = connectBackend();
  await showLink(Waypoint);
  backend.setOnline(false);
  fireEvent.click(screen.getByText('Open'));
  fireEvent.click(await screen.findByText('Accept'));
  await screen.findByText(/You're offline/);
  expect(screen.queryByText('Accept')).toBeNull();
});

test("offline, the link of the user's own gauge opens it without a question", async () => {
  const backend = connectBackend();
  const [own] = (await ask('{ followedFlowStations { uuid } }', {})) as { uuid: string }[];
  const Link = () => {
    const { data } = useQuery(MY_WATERS);
    const [isOpen, setIsOpen] = useState(false);
    if (isOpen)
      return <SharedItemHandler kind="mywater/flowstation" id={own!.uuid} onClose={() => undefined} />;
    return data && <Text onPress={() => setIsOpen(true)}>Open</Text>;
  };
  const screens = { Link, Dashboard: () => <Text>My waters</Text> };
  await renderScreens(screens, { providers: [MapProvider] });
  const open = await screen.findByText('Open');
  backend.setOnline(false);
  fireEvent.click(open);
  expect(await screen.findByText('My waters')).toBeTruthy();
});

test.each([
  [Route, undefined, 'This link is invalid or the route no longer exists.'],
  [Route, 500, "This link couldn't be opened. Please try again."],
  [Water, undefined, 'This link is invalid or the waterbody no longer exists.'],
  // A query that meets a 500 ends the same way, after seconds of further tries.
  [Water, 403, "This link couldn't be opened. Please try again."],
])('only an answer of the server makes a link invalid (%#)', async (Handler, status, text) => {
  connectBackend();
  await showLink(Handler);
  if (status) vi.stubGlobal('fetch', async () => new Response('Gateway error', { status }));
  fireEvent.click(screen.getByText('Open'));
  if (Handler === Route) fireEvent.click(await screen.findByText('Accept'));
  expect(await screen.findByText(text)).toBeTruthy();
});
