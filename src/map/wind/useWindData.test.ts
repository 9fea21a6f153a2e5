import { simulation } from '@libs/platform/simulator';
import { act, renderHook, waitFor } from '@testing-library/react';

import { useWindData } from './useWindData';

vi.mock('@libs/common/format/decodePng', () => ({ decodePng: () => ({ data: new Uint8Array() }) }));

test('who comes back to the app has an old forecast loaded anew, or one without its wind, but no fresh one', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const metadata = { forecast_hours: ['00'], model_run: {}, tiles: { filename_pattern: '' }, encoding: {} };
  let hasWind = true;
  const requests: string[] = [];
  vi.stubGlobal('fetch', async (address: string) => {
    requests.push(address.includes('metadata') ? 'forecast' : 'wind');
    return address.includes('metadata')
      ? Response.json(metadata)
      : new Response('', { status: hasWind ? 200 : 404 });
  });
  const comeBack = () => {
    act(() => simulation.setState({ appState: 'background' }));
    act(() => simulation.setState({ appState: 'active' }));
  };
  const { result } = renderHook(() => useWindData({ forecastHour: '00', onMetadataLoaded: () => {} }));
  await waitFor(() => expect(result.current.windData).toBeTruthy());
  comeBack();
  expect(requests).toEqual(['forecast', 'wind']);

  vi.advanceTimersByTime(900_000);
  hasWind = false;
  comeBack();
  await waitFor(() => expect(result.current.error).toBeTruthy());
  hasWind = true;
  comeBack();
  await waitFor(() => expect(result.current.error).toBeNull());
  expect(requests).toHaveLength(6);
});
