import { ownOperations } from '@libs/data-access/client/journal';
import { simulation } from '@libs/platform/simulator';
import { Drawer } from '@libs/ui/sheets/Drawer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import type { ComponentType } from 'react';

import { ModalsProvider } from '@/account';
import { EditEventScreen, EditGroupScreen } from '@/community';
import { JournalFormStack, JournalNavigator } from '@/journal';
import { MapProvider } from '@/map/state/MapProvider';
import { EditConditionsScreen, EditMyWatersScreen } from '@/myWaters';
import { EditRouteContainer, RouteDrawerV2, RouteFooter } from '@/routes';
import { EditShopScreenContainer } from '@/shops';
import { WaypointDrawerFormTD, WaypointFooter } from '@/waypoints';

// oxlint-disable-next-line typescript/no-explicit-any -- each form has a record of its own
type Stored = any;

interface Form {
  /** Reads the record, or a list that begins with it, with all fields that matter here. */
  stored: string;
  // oxlint-disable-next-line typescript/no-explicit-any -- each screen has its own parameters
  Screen: ComponentType<any>;
  params?: (record: Stored) => object;
  /** The field that the user changes, and what its record calls it. */
  label: string;
  name?: string;
  /** The button's label. A page without one saves when its user leaves the app. */
  save?: string;
  needsSignal?: true;
  /** What another phone does meanwhile, to other fields. */
  elsewhere: (record: Stored) => string;
}

let opened: Stored;

const WaypointForm = () => (
  <Drawer index={0} snapPoints={['100%']}>
    <WaypointDrawerFormTD opening={opened} waypoint={opened} />
    <WaypointFooter selectedWaypoint={opened} onSaveSuccess={vi.fn()} />
  </Drawer>
);

const RouteForm = () => (
  <Drawer index={0} snapPoints={['100%']}>
    <RouteDrawerV2 isEditing selectedRoute={opened} />
    <RouteFooter isEditing selectedRoute={opened} onSaveSuccess={vi.fn()} setUserSelectedRoute={vi.fn()} />
  </Drawer>
);

const review = 'ugc { status } images { uuid uri caption }';
const routes = `{ routes { uuid title notes isVisible data ${review} } }`;

/** Every form that edits a record. */
const forms: Record<string, Form> = {
  waypoint: {
    stored: `{ zozedUzors { uuid title notes type color geometry data photo ${review} } }`,
    Screen: WaypointForm,
    label: 'Waypoint name',
    save: 'Save',
    elsewhere: ({ uuid }) =>
      `updateZozedUzor(uuid: "${uuid}", notes: "Dry", color: "#15803D", data: "{}", submitForUgc: true,
        geometry: "{\\"type\\":\\"Point\\",\\"coordinates\\":[-111,45]}") { uuid }`,
  },
  route: {
    stored: routes,
    Screen: RouteForm,
    label: 'Route name',
    save: 'Save',
    elsewhere: ({ uuid }) =>
      `updateRoute(uuid: "${uuid}", notes: "Dry", data: "{}", submitForUgc: true) { uuid }`,
  },
  "route's name": {
    stored: routes,
    Screen: EditRouteContainer,
    params: (routeObj) => ({ routeObj, isEditing: true }),
    label: 'Route name',
    save: 'Save',
    elsewhere: ({ uuid }) => `updateRoute(uuid: "${uuid}", notes: "Dry", isVisible: false) { uuid }`,
  },
  trip: {
    stored: '{ journalEntries { uuid notes title airTemp flowAmount rating } }',
    Screen: JournalNavigator,
    params: ({ uuid }) => ({ screen: 'JournalDetail', params: { entryUuid: uuid } }),
    label: 'Trip notes',
    name: 'notes',
    elsewhere: ({ uuid }) =>
      `updateJournalEntry(uuid: "${uuid}", title: "Dry", airTemp: "61", rating: 2) { uuid }`,
  },
  catch: {
    stored: '{ photos { uuid notes dateObject location temperature estimatedSpecies flowAmount } }',
    Screen: JournalFormStack,
    params: (entry) => ({ screen: 'Form', params: { entry, isEditMode: true } }),
    label: 'Notes',
    name: 'notes',
    save: 'Update Journal Entry',
    elsewhere: ({ uuid }) => `updatePhoto(uuid: "${uuid}", temperature: 12, flowAmount: 900) { uuid }`,
  },
  gauge: {
    stored: '{ followedFlowStations { flowSiteId stationName waterName idealFlowLow idealFlowHigh order } }',
    Screen: EditMyWatersScreen,
    params: ({ flowSiteId }) => ({ id: flowSiteId }),
    label: 'Flow Station Name',
    name: 'stationName',
    save: 'Save Your Ideal Conditions',
    elsewhere: ({ flowSiteId }) =>
      `editFollowedFlowStation(flowSiteId: ${flowSiteId}, input: { idealFlowLow: 7, order: 7 }) { uuid }`,
  },
  'weather point': {
    stored: '{ followedConditions { uuid name waterName order } }',
    Screen: EditConditionsScreen,
    params: ({ uuid }) => ({ uuid }),
    label: 'Condition Point Name',
    name: 'name',
    save: 'Save',
    needsSignal: true,
    elsewhere: ({ uuid }) =>
      `editFollowedCondition(uuid: "${uuid}", input: { waterName: "Dry", order: 7 }) { uuid }`,
  },
  event: {
    stored: '{ event(uuid: "00000023-0000-4000-a000-000000000001") { uuid title description startTime } }',
    Screen: EditEventScreen,
    params: ({ uuid }) => ({ editEventUuid: uuid }),
    label: 'Event title',
    save: 'Save changes',
    needsSignal: true,
    elsewhere: ({ uuid }) =>
      `updateEvent(uuid: "${uuid}", description: "Dry", startTime: "2030-06-01T16:00:00.000Z") { uuid }`,
  },
  group: {
    stored: '{ myPaddleGroups { items { uuid name description region } } }',
    Screen: EditGroupScreen,
    params: ({ uuid }) => ({ editGroupUuid: uuid }),
    label: 'Group name',
    name: 'name',
    save: 'Save changes',
    needsSignal: true,
    elsewhere: ({ uuid }) =>
      `updatePaddleGroup(uuid: "${uuid}", description: "Dry", region: "US-ID") { uuid }`,
  },
  shop: {
    stored: '{ shop(id: "51") { id name bio websiteUrl } }',
    Screen: EditShopScreenContainer,
    params: ({ id }) => ({ shopId: id }),
    label: 'Shop name',
    name: 'name',
    save: 'Save changes',
    needsSignal: true,
    elsewhere: ({ id }) =>
      `updateShop(input: { shopId: ${id}, bio: "Dry", websiteUrl: "https://dry.example" }) { id }`,
  },
};

test.each(Object.entries(forms))(
  'an edit leaves what was changed elsewhere since its form opened: %s',
  async (_, { stored, Screen, params, label, name = 'title', save, needsSignal, elsewhere }) => {
    const backend = connectBackend();
    const read = async () => {
      const answer = await ask<Stored>(stored);
      return [answer.items ?? answer].flat()[0];
    };
    opened = await read();
    await renderScreens({ Screen }, { providers: [MapProvider, ModalsProvider], params: params?.(opened) });
    const field = await screen.findByLabelText(label, { selector: 'input, textarea' });
    await waitFor(() => expect(field).toHaveProperty('value', opened[name] ?? ''));
    const edit = () => {
      fireEvent.focus(field);
      fireEvent.change(field, { target: { value: 'Here' } });
      fireEvent.blur(field);
      if (save) fireEvent.click(screen.getByRole('button', { name: save }));
      else act(() => simulation.setState({ appState: 'background' }));
    };

    if (!needsSignal) {
      act(() => backend.setOnline(false));
      edit();
      await vi.waitUntil(() => ownOperations().length > 0);
    }
    await ask(`mutation { ${elsewhere(opened)} }`);
    const theirs = await read();
    expect(theirs).not.toEqual(opened);
    if (needsSignal) edit();
    else act(() => backend.setOnline(true));
    await waitFor(async () => expect(await read()).toEqual({ ...theirs, [name]: 'Here' }));
    act(() => simulation.setState({ appState: 'active' }));
  },
);
