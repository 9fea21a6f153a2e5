import { navigationRef } from '@libs/common/app/navigationRef';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { ask, connectBackend, sampleUser } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';

import {
  ConservationDetailsScreen,
  ConservationListScreen,
  ConservationObservationStack,
  type ObservationStackProps,
} from '@/conservation';

const Nothing = () => null;
const screens = {
  /** It stays open beneath the forms. */
  Dashboard: ConservationListScreen,
  ConservationDetails: ConservationDetailsScreen,
  ObservationStack: ({ route }: Pick<ObservationStackProps, 'route'>) => (
    <ConservationObservationStack route={route} SitesLayer={Nothing} />
  ),
};

const edit = async (label: string, value: string) => {
  fireEvent.click(await screen.findByText('#103'));
  fireEvent.click(await screen.findByText('Edit'));
  const field = await screen.findByLabelText<HTMLInputElement>(label, { selector: 'input, textarea' });
  fireEvent.change(field, { target: { value } });
  fireEvent.click(screen.getByText('Save'));
  await screen.findByText('Observation Updated');
  await waitFor(() => expect(navigationRef.getRootState()?.routes).toHaveLength(1));
};

test('edits made without a signal build on each other, and the list is renewed once they have arrived', async () => {
  const backend = connectBackend();
  await renderScreens(screens);
  await screen.findByText('#103');
  act(() => backend.setOnline(false));
  await edit('Notes', 'Muddy');
  await edit('Notes', 'Clear');
  await edit('Number of Fish Seen', '7');
  const asked = backend.sent('GroupedConservationObservation').length;
  act(() => backend.setOnline(true));
  await waitFor(async () => {
    const all = await ask('{ conservationObservations { bottleNumber notes fishSeen } }', {}, sampleUser());
    expect(all).toContainEqual({ bottleNumber: '103', notes: 'Clear', fishSeen: '7' });
  });
  await waitFor(() => expect(backend.sent('GroupedConservationObservation').length).toBeGreaterThan(asked));
});
