// @vitest-environment node
import { sampleUser, users } from '../data/users';
import { resetStore } from '../store';
import { send } from '../testing';

beforeEach(resetStore);

const friend = () => users.all()[1]!;
const mine = async () =>
  (await send('{ followedFlowStations { uuid flowSiteId } }', {}, sampleUser())).data.followedFlowStations;

test('a shared gauge becomes a card of its own, once', async () => {
  const { data } = await send('{ followedFlowStations { uuid flowSiteId } }', {}, friend());
  const [shared] = data.followedFlowStations;
  const before = await mine();
  const save = () =>
    send(
      'mutation ($uuid: ID!) { saveSharedFlowStation(followedFlowStationUuid: $uuid) { uuid } }',
      shared,
      sampleUser(),
    );
  const first = await save();
  expect(await save()).toEqual(first);
  const after = await mine();
  expect(after).toHaveLength(before.length + 1);
  expect(after.at(-1).flowSiteId).toBe(shared.flowSiteId);
  expect(after.at(-1).uuid).not.toBe(shared.uuid);
});

test('a new order leaves out cards that are gone, and a repeated removal is fine', async () => {
  const [{ flowSiteId }, next] = await mine();
  const remove = () =>
    send(`mutation { unfollowFlowStation(flowSiteId: ${flowSiteId}) { flowSiteId } }`, {}, sampleUser());
  await remove();
  expect((await remove()).data.unfollowFlowStation).toEqual({ flowSiteId });
  const input = [flowSiteId, next.flowSiteId].map((id, order) => ({ flowSiteId: id, order }));
  const { data } = await send(
    'mutation ($input: [UpdateFlowStationOrderInput!]!) { updateFlowStationOrders(input: $input) { flowSiteId order } }',
    { input },
    sampleUser(),
  );
  expect(data.updateFlowStationOrders).toEqual([{ flowSiteId: next.flowSiteId, order: 1 }]);
});
