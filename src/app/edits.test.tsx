import { Drawer } from '@libs/ui/sheets/Drawer';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import type { ComponentType } from 'react';

import { MapProvider } from '@/map/state/MapProvider';
import { EditRouteContainer, RouteDrawerV2, RouteFooter } from '@/routes';
import { WaypointDrawerFormTD, WaypointFooter } from '@/waypoints';

// oxlint-disable-next-line typescript/no-explicit-any -- each form has a record of its own
type Stored = any;

interface Form {
  /** All records of the kind, with the fields that matter here. The first one is edited. */
  records: string;
  Screen: ComponentType;
  params?: (record: Stored) => object;
  /** The label of the field that the user changes. */
  field: string;
  save?: string;
  /** What another phone does meanwhile, to another field. */
  elsewhere: string;
}

let record: Stored;

const WaypointForm = () => (
  <Drawer index={0} snapPoints={['100%']}>
    <WaypointDrawerFormTD opening={record} waypoint={record} />
    <WaypointFooter selectedWaypoint={record} onSaveSuccess={vi.fn()} />
  </Drawer>
);

const RouteForm = () => (
  <Drawer index={0} snapPoints={['100%']}>
    <RouteDrawerV2 isEditing selectedRoute={record} />
    <RouteFooter isEditing selectedRoute={record} onSaveSuccess={vi.fn()} setUserSelectedRoute={vi.fn()} />
  </Drawer>
);

const routes = '{ routes { uuid title notes isVisible data ugc { status } images { uuid uri caption } } }';
const waypoints =
  '{ zozedUzors { uuid title notes type color geometry data photo ugc { status } images { uuid uri caption } } }';

/** Every form that edits a record. */
const forms: Record<string, Form> = {
  waypoint: {
    records: waypoints,
    Screen: WaypointForm,
    field: 'Waypoint name',
    elsewhere: `updateZozedUzor(uuid: $uuid, notes: "Elsewhere", color: "#15803D", data: "{}", submitForUgc: true,
      geometry: "{\\"type\\":\\"Point\\",\\"coordinates\\":[-111,45]}")`,
  },
  route: {
    records: routes,
    Screen: RouteForm,
    field: 'Route name',
    elsewhere: 'updateRoute(uuid: $uuid, notes: "Elsewhere", data: "{}", submitForUgc: true)',
  },
  "a route's name": {
    records: routes,
    Screen: EditRouteContainer,
    params: (routeObj) => ({ routeObj, isEditing: true }),
    field: 'Route name',
    elsewhere: 'updateRoute(uuid: $uuid, notes: "Elsewhere", isVisible: false)',
  },
};

test.each(Object.entries(forms))(
  'an edit without a signal leaves what was changed elsewhere meanwhile: %s',
  async (_, { records, Screen, params, field, save = 'Save', elsewhere }) => {
    const backend = connectBackend();
    const stored = async () =>
      (await ask<Stored[]>(records)).find(({ uuid }) => !record || uuid === record.uuid);
    record = undefined;
    record = await stored();
    await renderScreens({ Screen }, { providers: [MapProvider], params: params?.(record) });
    const input = await screen.findByLabelText(field);
    await waitFor(() => expect(input).toHaveProperty('value', record.title));
    act(() => backend.setOnline(false));
    fireEvent.change(input, { target: { value: 'Here' } });
    fireEvent.click(screen.getByRole('button', { name: save }));
    await screen.findByText(/saved/);

    await ask(`mutation ($uuid: ID!) { ${elsewhere} { uuid } }`, record);
    const others = await stored();
    act(() => backend.setOnline(true));
    await waitFor(async () => expect(await stored()).toEqual({ ...others, title: 'Here' }));
  },
);
