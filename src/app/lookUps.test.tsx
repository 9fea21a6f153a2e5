import { navigate } from '@libs/common/app/navigationRef';
import type { PickedPhoto } from '@libs/platform/photos/pickers';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { openScreen, renderScreens } from '@testing/renderScreens';

import { ModalsProvider } from '@/account';
import { ConservationObservationStack, type ObservationStackProps } from '@/conservation';
import { JournalFormStack, JournalNavigator } from '@/journal';

const picker = vi.hoisted(() => ({ pickPhotos: vi.fn<() => Promise<Partial<PickedPhoto>[]>>() }));
vi.mock('@libs/platform/photos/pickers', async (original) => ({ ...(await original<object>()), ...picker }));

const Nothing = () => null;
const screens = {
  Dashboard: Nothing,
  Journal: JournalNavigator,
  JournalForm: JournalFormStack,
  Observation: ({ route }: Pick<ObservationStackProps, 'route'>) => (
    <ConservationObservationStack route={route} SitesLayer={Nothing} />
  ),
};

const press = async (label: string | RegExp) =>
  fireEvent.click((await screen.findAllByLabelText(label)).at(-1)!);
const pressText = async (text: string) => fireEvent.click((await screen.findAllByText(text)).at(-1)!);
const field = (label: string) => screen.getByLabelText<HTMLInputElement>(label, { selector: 'input' });
const type = (label: string, value: string) => {
  fireEvent.focus(field(label));
  fireEvent.change(field(label), { target: { value } });
  fireEvent.blur(field(label));
};
const pickTime = async (label: string, time: string) => {
  await press(label);
  await screen.findByLabelText('Time');
  type('Time', time);
  await pressText('Confirm');
};
const pickPhoto = async (day: number, button: string) => {
  const place = { latitude: 45.4758, longitude: -111.6532 };
  const takenAt = new Date(Date.UTC(2025, 6, day, 19));
  picker.pickPhotos.mockResolvedValue([
    { uri: `file:///${day}.jpg`, name: 'a.jpg', type: 'image/jpeg', place, takenAt },
  ]);
  await pressText(button);
};

interface Story {
  air: string;
  flow: string;
  open: () => Promise<void>;
  /** To another time. */
  move: (step: number) => Promise<void>;
  /** Asks again, where the form has a button for it. */
  refresh?: () => Promise<void>;
  settled: () => Promise<unknown>;
}

const stories: Record<string, Story> = {
  'a trip': {
    air: 'Air temperature',
    flow: 'Flow rate',
    open: async () => {
      act(() => navigate('Journal'));
      await press('Create new journal entry');
      await press('Pick a saved route');
      await press('Route: Upper canyon');
      await press('Show details');
      await press('Show conditions');
      await press('Add time to dates');
    },
    move: (step) => pickTime('Select start date', `0${step}:07`),
    settled: () => waitFor(() => expect(screen.queryByLabelText('Fetching conditions')).toBeNull()),
  },
  'a catch': {
    air: 'Air Temp',
    flow: 'Water Flow',
    open: async () => {
      act(() => navigate('JournalForm', { screen: 'UploadPhoto' }));
      await pickPhoto(15, 'Add Photo');
      await screen.findByText('Conditions');
    },
    move: async (step) => {
      await press('Remove image.');
      await pickPhoto(15 + step, 'Add Photo');
    },
    refresh: async () => void (await pressText('Refresh conditions')),
    settled: () => screen.findByText('Refresh conditions'),
  },
  'an observation': {
    air: 'Air Temp*',
    flow: 'Water Flow',
    open: async () => {
      const params = { coordinates: [-111.6532, 45.4758], divoLocationCode: 'MT-101' };
      act(() => openScreen('Observation', { screen: 'Form', params }));
      await screen.findByText('Submit');
    },
    move: (step) => pickPhoto(15 + step, 'Add Photo'),
    refresh: async () => {
      await press('Refresh weather');
      await press('Refresh flow');
    },
    settled: async () => {
      await screen.findByLabelText('Refresh weather');
      await screen.findByLabelText('Refresh flow');
    },
  },
};

test.each(Object.keys(stories))(
  'in %s, what the user typed or emptied outlasts every look-up',
  async (name) => {
    const { air, flow, open, move, refresh, settled } = stories[name]!;
    const backend = connectBackend();
    await renderScreens(screens, { providers: [ModalsProvider] });
    await open();
    await waitFor(() => expect([air, flow].map((label) => field(label).value)).not.toContain(''));
    await settled();
    type(air, '11');
    type(flow, '');
    const stays = async (weatherRequests: number) => {
      await waitFor(() => expect(backend.sent('HistoricalWeather').length).toBeGreaterThan(weatherRequests));
      await settled();
      expect([air, flow].map((label) => field(label).value)).toEqual(['11', '']);
    };

    const asked = () => backend.sent('HistoricalWeather').length;
    let before = asked();
    await move(1);
    await stays(before);

    const recover = ['HistoricalWeather', 'FetchFlowData', 'BodyOfWaterFlowSitesHistorical'].map((each) =>
      backend.refuse(each),
    );
    before = asked();
    await move(2);
    await stays(before);
    before = asked();
    if (!refresh) return;
    await refresh();
    await stays(before);

    // Only their own wish replaces it.
    for (const each of recover) each();
    await refresh();
    await waitFor(() => expect(['11', '']).not.toContain(field(air).value));
    await waitFor(() => expect(field(flow).value).not.toBe(''));
  },
);
