import BottomSheet from '@gorhom/bottom-sheet';
import { fireEvent, screen } from '@testing-library/react';
import { ask, connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';

import { MapLayersProvider } from '@/map/state/MapLayersProvider';
import { MapProvider } from '@/map/state/MapProvider';

import { WaterbodyDrawer } from './WaterbodyDrawer';

vi.mock('@libs/ui/assets/pictureFiles', () => ({ pictureFiles: {} }));

test('a list of places that is opened before they have come fills once they have', async () => {
  const backend = connectBackend();
  const { uuid }: { uuid: string } = await ask('{ bodyOfWater(id: 1) { uuid } }');
  const accept = backend.refuse('GetPoisByBodyOfWater');
  const water = { id: 1, uuid, name: 'Madison River' };
  const Map = () => (
    <BottomSheet>
      <WaterbodyDrawer
        drawer={{ type: 'waterbody-v2', water } as never}
        services={{} as never}
        onClose={() => undefined}
        reportRestingSnapHeight={() => undefined}
      />
    </BottomSheet>
  );
  await renderScreens({ Map }, { providers: [MapLayersProvider, MapProvider] });
  fireEvent.click(await screen.findByLabelText('8 Boat Ramps'));
  await screen.findByText("These places couldn't be loaded.");
  expect(screen.queryByText('No results found')).toBeNull();
  accept();
  fireEvent.click(screen.getAllByText('Try again').at(-1)!);
  await screen.findByRole('heading', { name: '8 Boat Ramps' });
});
