import BottomSheet from '@gorhom/bottom-sheet';
import { fireEvent, screen } from '@testing-library/react';
import { connectBackend } from '@testing/backend';
import { renderScreens } from '@testing/renderScreens';
import { point } from '@turf/helpers';

import { DAY, stationDate } from './model/stationTime';
import { TideStationDrawer } from './TideStationDrawer';

const day = (ahead: number) => stationDate(Date.now() + ahead * DAY, -5);
const predictions = [-2, -1, 1, 2].map((ahead, index) => ({
  t: `${day(ahead)} 15:45`,
  v: index % 2 ? '0.44' : '9.5',
  type: index % 2 ? 'L' : 'H',
}));
const boston = {
  id: '7',
  name: 'Boston',
  interval: 'hilo',
  timezonecorr: -5,
  coordinates: [-71, 42],
  predictions,
};
const file = { begin_date: day(-2), end_date: day(4), stations: { 7: boston } };

const open = (id: string) =>
  renderScreens({
    Map: () => (
      <BottomSheet>
        <TideStationDrawer
          drawer={{ type: 'tide-station', feature: point([0, 0], { id }), stationId: id }}
          onClose={() => undefined}
        />
      </BottomSheet>
    ),
  });

test('a failed download is told and asked for again, and then serves every station', async () => {
  const backend = connectBackend();
  let drawn = await open('7');
  await screen.findByText('Failed to load tide data: Tide predictions fetch failed: 404');
  drawn.unmount();

  const api = fetch;
  const download = vi.fn<() => Response>(() => Response.json(file));
  vi.stubGlobal('fetch', async (url: string, init: RequestInit) =>
    url.endsWith('/tidal_data/tide_predictions.json') ? download() : api(url, init),
  );
  drawn = await open('8');
  await screen.findByText('NOAA tide predictions are not available for this station.');
  expect(backend.sent('MoonPhaseForecast')).toEqual([]);
  drawn.unmount();

  drawn = await open('7');
  await screen.findByText('NOAA Station 7 · High/Low');
  for (const text of ['Rising', 'Moon pulling tides high', 'Lunar Outlook']) screen.getByText(text);
  expect(screen.getByLabelText('Next High time').textContent).toContain('3:45pm');
  fireEvent.click(screen.getByLabelText('Next day'));
  fireEvent.click(screen.getByLabelText('Jump to today'));
  screen.getByLabelText('Viewing today');
  drawn.unmount();

  backend.refuse('MoonPhaseForecast', 'No moon.');
  await open('7');
  await screen.findByText('Failed to load tide data: No moon.');
  expect(download).toHaveBeenCalledTimes(1);
});
