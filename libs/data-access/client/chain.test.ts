import { GET_ROUTES } from '../operations/routes';
import { ALL_HONEY_HOLES, CREATE_HONEY_HOLE, SAVE_SHARED_HONEY_HOLE } from '../operations/waypoints';
import { createPhone } from '../testing/createPhone';

beforeEach(() => {
  localStorage.clear();
  vi.spyOn(console, 'debug').mockImplementation(() => undefined);
});

test('a request whose answer was lost goes out again, unless the server would then do it twice', async () => {
  const sent: string[] = [];
  const { start } = createPhone(({ name }) => {
    sent.push(name);
    if (sent.indexOf(name) === sent.length - 1) throw new TypeError('Network request failed');
    return { data: { routes: [], createZozedUzor: null, saveSharedZozedUzor: null } };
  });
  const { client, send } = await start();
  const lost = client.mutate({ mutation: SAVE_SHARED_HONEY_HOLE, variables: { uuid: 'theirs' } });
  await expect(lost).rejects.toThrow('Network request failed');
  await client.query({ query: GET_ROUTES });
  await send(CREATE_HONEY_HOLE, { uuid: 'mine', geometry: '' }).answered;
  expect(sent).toEqual(['SaveSharedZozedUzor', 'GetRoutes', 'GetRoutes', 'CreateWaypoint', 'CreateWaypoint']);
});

test('a slow list holds up no write, and is read anew when one has passed it', async () => {
  const sent: string[] = [];
  let deliver = () => {};
  const { start } = createPhone(async ({ name }) => {
    sent.push(name);
    if (sent.length === 1) await new Promise<void>((arrive) => (deliver = arrive));
    return { data: { zozedUzors: [], createZozedUzor: null } };
  });
  const { client, send } = await start();
  const list = client.query({ query: ALL_HONEY_HOLES });
  await vi.waitFor(() => expect(sent).toHaveLength(1));
  await send(CREATE_HONEY_HOLE, { uuid: 'mine', geometry: '' }).answered;
  deliver();
  await list;
  expect(sent).toEqual(['Waypoints', 'CreateWaypoint', 'Waypoints']);
});

test.each([
  [undefined, { title: '' }],
  [true, { notes: null, title: '' }],
  ['true', { title: '' }],
])('with allowNulls %j, variables are sent as %j', async (allowNulls, expected) => {
  let sent = {};
  const { start } = createPhone(({ variables }) => {
    sent = variables;
    return { data: { createZozedUzor: null } };
  });
  const { client } = await start();
  await client.mutate({
    mutation: CREATE_HONEY_HOLE,
    variables: { uuid: 'w1', geometry: '', notes: null, title: '', color: undefined },
    context: { allowNulls: allowNulls as boolean },
  });
  expect(sent).toEqual({ uuid: 'w1', geometry: '', ...expected });
});
