import type { ApolloClient } from '@apollo/client';

import { startingValues } from '@/conservation/model/formValues';

import { createAutoFill } from './createAutoFill';

/** A form whose requests wait until the test answers them. */
const setUp = () => {
  const values = startingValues({ coordinates: [-111, 45] });
  const requests: { resolve: (reply: object) => void; reject: (error: Error) => void }[] = [];
  const query = () => new Promise((resolve, reject) => requests.push({ resolve, reject }));
  const { lookUp, retry } = createAutoFill({
    client: { query } as unknown as ApolloClient,
    organization: 'public',
    get: () => values,
    set: (changes) => Object.assign(values, changes),
    onBusy: () => undefined,
  });
  const answer = (index: number, currentTemp: number) =>
    requests[index]!.resolve({ data: { historicalWeather: { currentTemp, phrase: 'Partly cloudy' } } });
  return { values, requests, lookUp, retry, answer };
};

test('the answer for an earlier place is dropped; a failure takes nothing back, and is made up for later', async () => {
  const { values, requests, lookUp, retry, answer } = setUp();
  const [earlier, later] = [lookUp('weather'), lookUp('weather')];
  answer(1, 60);
  await later;
  answer(0, 40);
  await earlier;
  const found = { airTemp: '60', weatherIcon: 'wi wi-day-cloudy' };
  expect(values).toMatchObject(found);

  values.latitude = '46';
  const failing = lookUp('weather');
  requests[2]!.reject(new Error('No answer'));
  await failing;
  expect(values).toMatchObject(found);
  values.airTemp = '55';
  retry();
  requests[3]!.resolve({ data: { historicalWeather: null } });
  await vi.waitFor(() => expect(values).toMatchObject({ airTemp: '55', weatherIcon: '' }));
  retry();
  expect(requests).toHaveLength(4);
});

test('a chosen gauge gives the flow, and its water temperature in Fahrenheit', async () => {
  const { values, requests, lookUp } = setUp();
  values.flowSiteId = '7';
  const asking = lookUp('flow');
  const flowData = { flow: { amount: 850, unit: 'cfs' }, temperature: { amount: '10', unit: 'deg C' } };
  requests[0]!.resolve({ data: { flowData } });
  await asking;
  expect(values).toMatchObject({ flowAmount: '850', waterTemperature: '50.0', waterTemperatureUnit: '°F' });
});
