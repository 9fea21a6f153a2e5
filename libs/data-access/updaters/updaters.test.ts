import {
  ApolloClient,
  ApolloLink,
  gql,
  InMemoryCache,
  type OperationVariables,
  type TypedDocumentNode,
} from '@apollo/client';
import { ask } from '@testing/backend';
import {
  buildClientSchema,
  type FieldNode,
  getIntrospectionQuery,
  getNamedType,
  getOperationAST,
  isObjectType,
} from 'graphql';
import { NEVER, of } from 'rxjs';

import { cacheConfig } from '../client/cacheConfig';
import { AllPhotosDocument, CreatePhotoDocument, UpdatePhotoDocument } from '../operations/catches';
import { CREATE_COMMENT, DELETE_COMMENT, FETCH_COMMENTS } from '../operations/comments';
import {
  CREATE_CONSERVATION_OBSERVATION,
  GROUPED_CONSERVATION_OBSERVATIONS,
  UPDATE_CONSERVATION_OBSERVATION,
} from '../operations/conservation';
import { RemoveImageDocument } from '../operations/images';
import { MY_WATERS, SAVE_SHARED_CONDITION, UPDATE_MY_WATER_CARDS_ORDER } from '../operations/myWaters';
import { ADD_ROUTE_IMAGE, CREATE_ROUTE, GET_ROUTES, UPDATE_ROUTE } from '../operations/routes';
import {
  CREATE_JOURNAL_ENTRY,
  DELETE_JOURNAL_ENTRY,
  JOURNAL_ENTRIES_QUERY,
  UPDATE_JOURNAL_ENTRY,
} from '../operations/trips';
import {
  ALL_HONEY_HOLES,
  CREATE_HONEY_HOLE,
  DELETE_HONEY_HOLE,
  PUBLIC_HAZARDS,
  UPDATE_HONEY_HOLE,
} from '../operations/waypoints';
import {
  CREATE_ZUZ_IZOD_OREZEDAD,
  GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS,
  UPDATE_ZUZ_IZOD_OREZEDAD,
} from '../operations/zuzIzodOrezedad';
import { expectedRecord } from './expectedRecord';
import { typed } from './types';
import { updaterOf } from './updaterOf';
import { updaters } from './updaters';

/** With lists that are empty, and a server that answers as expected, or with `data`, until it goes offline. */
const setup = () => {
  let isOnline = true;
  const link = new ApolloLink(({ variables, getContext }) =>
    isOnline ? of({ data: getContext().data ?? getContext().optimisticResponse(variables) }) : NEVER,
  );
  const client = new ApolloClient({ cache: new InMemoryCache(cacheConfig), link });
  client.writeQuery({ query: GET_ROUTES, data: { routes: [] } });
  client.writeQuery({ query: JOURNAL_ENTRIES_QUERY, data: { journalEntries: [] } });
  client.writeQuery({ query: AllPhotosDocument, data: { photos: [] } });
  return {
    client,
    goOffline: () => {
      isOnline = false;
    },
    send: <Data, Variables extends OperationVariables>(
      mutation: TypedDocumentNode<Data, Variables>,
      variables: Variables,
      data?: Data,
    ) =>
      client.mutate<Data, OperationVariables>({
        ...updaterOf<Data, OperationVariables>(getOperationAST(mutation)!.name!.value)?.(client),
        mutation,
        variables,
        context: { data },
      }),
    /** Null when a single field of a single record is missing. */
    read: <Data>(query: TypedDocumentNode<Data, Record<string, never>>) => client.readQuery({ query }, true),
  };
};

const geom = { type: 'LineString', coordinates: [[1, 2]] };
const point = '{"type":"Point","coordinates":[1,2]}';

test('what is created shows in its list at once, complete', () => {
  const { client, send, read, goOffline } = setup();
  client.writeQuery({ query: PUBLIC_HAZARDS, data: { publicHazards: [] } });
  client.writeFragment({
    fragment: gql`
      fragment gauge on FlowSite {
        id
        name
      }
    `,
    data: { __typename: 'FlowSite', id: '7', name: 'Madison River near Ennis' },
  });
  goOffline();

  void send(CREATE_HONEY_HOLE, { uuid: 'w1', geometry: point, title: 'Camp', submitForUgc: true });
  void send(CREATE_HONEY_HOLE, { uuid: 'w2', geometry: point, title: 'Weir', type: 'hazard' });
  void send(CREATE_ROUTE, { uuid: 'r1', geom, title: 'Gorge' });
  void send(CREATE_JOURNAL_ENTRY, { title: 'Sunday' });
  void send(CREATE_JOURNAL_ENTRY, { uuid: 'j1', title: 'Monday' });
  void send(CreatePhotoDocument, { uuid: 'p1', species: 'Trout', dateObject: new Date(5), flowSiteId: '7' });

  expect(read(ALL_HONEY_HOLES)?.zozedUzors).toMatchObject([
    { title: 'Camp', ugc: { status: 'P' } },
    { title: 'Weir' },
  ]);
  expect(read(PUBLIC_HAZARDS)?.publicHazards).toMatchObject([{ title: 'Weir' }]);
  expect(read(GET_ROUTES)?.routes).toMatchObject([{ title: 'Gorge', isVisible: true, geom }]);
  expect(read(JOURNAL_ENTRIES_QUERY)?.journalEntries).toMatchObject([{ uuid: 'j1', title: 'Monday' }]);
  expect(read(AllPhotosDocument)?.photos).toMatchObject([
    { species: 'Trout', dateObject: '5', flowSite: { id: '7', name: 'Madison River near Ennis' } },
  ]);
});

test('a change shows over what was there: what it does not name stays', async () => {
  const { client, send, read, goOffline } = setup();
  await send(CREATE_HONEY_HOLE, { uuid: 'w1', geometry: point, title: 'Camp', color: 'red' });
  await send(CREATE_ROUTE, { uuid: 'r1', geom, title: 'Gorge', isVisible: false });
  await send(CREATE_JOURNAL_ENTRY, { uuid: 'j1', title: 'Sunday', notes: 'Wet', tags: ['new'] });
  await send(CreatePhotoDocument, { uuid: 'p1', species: 'Trout', uri: 'trout.jpg' });
  goOffline();

  void send(UPDATE_HONEY_HOLE, { uuid: 'w1', geometry: point, title: 'Old camp', submitForUgc: true });
  void send(ADD_ROUTE_IMAGE, { routeUuid: 'r1', uuid: 'i1', uri: 'a.jpg' });
  void send(ADD_ROUTE_IMAGE, { routeUuid: 'r1', uuid: 'i1', uri: 'a.jpg' });
  void send(ADD_ROUTE_IMAGE, { routeUuid: 'r1', uuid: 'i2', uri: 'b.jpg' });
  void send(UPDATE_ROUTE, { uuid: 'r1', title: 'Long gorge' });
  void send(UPDATE_JOURNAL_ENTRY, { uuid: 'j1', title: 'Monday', notes: null });
  void send(UpdatePhotoDocument, { uuid: 'p1', weight: 9 });

  expect(read(ALL_HONEY_HOLES)?.zozedUzors).toMatchObject([
    { title: 'Old camp', color: 'red', ugc: { status: 'P' } },
  ]);
  expect(read(GET_ROUTES)?.routes).toMatchObject([
    { title: 'Long gorge', isVisible: false, images: [{ uuid: 'i1' }, { uuid: 'i2' }] },
  ]);
  expect(read(JOURNAL_ENTRIES_QUERY)?.journalEntries).toMatchObject([
    { title: 'Monday', notes: null, tags: ['new'] },
  ]);
  expect(read(AllPhotosDocument)?.photos).toMatchObject([{ species: 'Trout', uri: 'trout.jpg', weight: 9 }]);

  void send(RemoveImageDocument, { uuid: 'i1' });
  void send(DELETE_HONEY_HOLE, { deleteZozedUzorId: 'w1' });
  void send(DELETE_JOURNAL_ENTRY, { uuid: 'j1' });
  expect(read(GET_ROUTES)?.routes).toMatchObject([{ images: [{ uuid: 'i2' }] }]);
  expect(read(ALL_HONEY_HOLES)?.zozedUzors).toEqual([]);
  expect(read(JOURNAL_ENTRIES_QUERY)?.journalEntries).toEqual([]);
  expect(client.readQuery({ query: ALL_HONEY_HOLES })?.zozedUzors).toMatchObject([{ title: 'Camp' }]);
});

test('a write selects all that it sets, or lists would keep the old value', async () => {
  const schema = buildClientSchema({ __schema: await ask(getIntrospectionQuery()) });
  const forgotten = Object.entries(updaters).flatMap(([name, updater]) => {
    if (!('operation' in updater)) return [];
    const mutation: TypedDocumentNode<object, never> = updater.operation;
    const root = getOperationAST(mutation)!.selectionSet.selections[0] as FieldNode;
    const record = getNamedType(schema.getMutationType()!.getFields()[root.name.value]!.type);
    if (!isObjectType(record)) return [];
    const selected = expectedRecord({ mutation, typename: record.name, variables: {} });
    return root
      .arguments!.map((argument) => argument.name.value)
      .filter((field) => field in record.getFields() && !(field in selected))
      .map((field) => `${name}: ${field}`);
  });
  expect(forgotten).toEqual([]);
});

test("an observation's edit shows in its group, and stays once the server has answered", async () => {
  const { client, send, read, goOffline } = setup();
  const known = { uuid: 'o1', notes: 'Clear', fishSeen: '3' };
  const defaults = { id: '1', images: [] };
  const group = { count: 1, createdOn: null, groupId: null };
  const items = [
    expectedRecord(
      { mutation: CREATE_CONSERVATION_OBSERVATION, typename: 'ConservationObservation', variables: known },
      { defaults: { ...defaults, imageUri: 'old.jpg' } },
    ),
  ];
  client.writeQuery({
    query: GROUPED_CONSERVATION_OBSERVATIONS,
    data: { groupedConservationObservations: [typed('GroupedConservationObservation', { ...group, items })] },
  });
  const partnerItems = [
    expectedRecord(
      { mutation: CREATE_ZUZ_IZOD_OREZEDAD, typename: 'ZuzIzodOrezedadObservation', variables: known },
      { defaults },
    ),
  ];
  client.writeQuery({
    query: GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS,
    data: {
      groupedZuzIzodOrezedadObservations: [
        typed('GroupedZuzIzodOrezedadObservation', { ...group, items: partnerItems }),
      ],
    },
  });

  const edit = (input: object) =>
    Promise.all([
      send(UPDATE_CONSERVATION_OBSERVATION, { uuid: 'o1', input }),
      send(UPDATE_ZUZ_IZOD_OREZEDAD, { uuid: 'o1', input }),
    ]);
  await edit({ notes: 'Muddy' });
  goOffline();
  void edit({ fishSeen: null });
  const edited = { notes: 'Muddy', fishSeen: null };
  expect(read(GROUPED_CONSERVATION_OBSERVATIONS)?.groupedConservationObservations[0]?.items).toMatchObject([
    { ...edited, imageUri: 'old.jpg' },
  ]);
  expect(
    read(GROUPED_ZUZ_IZOD_OREZEDAD_OBSERVATIONS)?.groupedZuzIzodOrezedadObservations[0]?.items,
  ).toMatchObject([edited]);
});

const condition = (uuid: string, order: number | null = null) => ({
  __typename: 'followedCondition',
  uuid,
  order,
  name: uuid,
  waterName: '',
  coordinates: { type: 'Point' as const, coordinates: [1, 2] },
  createdOn: null,
  updatedOn: null,
  pointOfInterestId: null,
  zozedUzorId: null,
  zozedUzor: null,
  idealConditions: [],
});

test("a comment stands first in its water's list, however that was asked for, until it is deleted", async () => {
  const { client, send, goOffline } = setup();
  const read = (variables: object) =>
    client.readQuery({ query: FETCH_COMMENTS, variables }, true)?.comments.map(({ comment }) => comment);
  await send(CREATE_COMMENT, { uuid: 'c1', comment: 'High', waterId: 5 });
  goOffline();
  void send(CREATE_COMMENT, { uuid: 'c2', comment: 'Low', waterId: 5 });
  void send(CREATE_COMMENT, { uuid: 'c3', comment: 'Closed', poiId: 5 });
  expect(read({ waterId: 5, poiId: null })).toEqual(['Low', 'High']);
  expect(read({ poiId: 5 })).toEqual(['Closed']);
  void send(DELETE_COMMENT, { deleteCommentId: 'c1' });
  expect(read({ waterId: 5 })).toEqual(['Low']);
});

test('a shared point that the user follows already is not followed twice, and the sender learns it', async () => {
  const { client, read } = setup();
  const shown = updaters.SaveSharedCondition(client);
  const save = (uuid: string) =>
    client.mutate({
      ...shown,
      mutation: SAVE_SHARED_CONDITION,
      variables: { uuid },
      context: { data: { saveSharedCondition: condition(uuid) } },
    });
  const answers: boolean[] = [];
  for (const uuid of ['a', 'a', 'b']) {
    await save(uuid);
    answers.push(shown.isDuplicate.current);
  }
  expect(answers).toEqual([false, true, false]);
  expect(read(MY_WATERS)?.followedConditions).toMatchObject([{ uuid: 'a' }, { uuid: 'b' }]);
});

test('cards keep their place when a new order leaves them out, and come last without one', async () => {
  const { client, send, read, goOffline } = setup();
  client.writeQuery({
    query: MY_WATERS,
    data: {
      followedFlowStations: [null],
      followedConditions: [condition('a', 1), null, condition('b', 2), condition('c')],
    },
  });
  goOffline();
  void send(UPDATE_MY_WATER_CARDS_ORDER, { flowStations: [], conditions: [{ uuid: 'a', order: 3 }] });
  expect(read(MY_WATERS)?.followedConditions.map((each) => each?.order)).toEqual([3, 2, 9999]);
});
