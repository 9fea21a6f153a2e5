import { ampli } from '@libs/data-access/ampli';
import * as attribution from '@libs/platform/services/attribution';
import { recordedCalls } from '@libs/platform/services/recorder';

import { captureInstallAttributionOnce } from './installAttribution';
import { parseSmartLinkAttribution } from './parseSmartLinkAttribution';

vi.mock('@libs/platform/services/attribution', { spy: true });

test('the campaign of an installation is told once; a failure is tried again', async () => {
  ampli.load({ environment: 'production' });
  const ask = vi.mocked(attribution.getInstallAttribution);
  ask.mockRejectedValueOnce(new Error('no signal'));
  ask.mockResolvedValue({ raw: { utm_source: 'river-fair', utm_medium: '', utm_term: 7, other: 'x' } });
  for (let start = 0; start < 3; start += 1) await captureInstallAttributionOnce();
  expect(ask).toHaveBeenCalledTimes(2);
  const identified = recordedCalls('analytics').filter(({ call }) => call === 'identify');
  expect(identified.map(({ args }) => args[0])).toEqual([{ set: { utm_source: 'river-fair' } }]);
});

const destination = 'tandrel://map?utm_source=poster&qr_id=7';
test.each([
  [undefined, undefined],
  [{ destination: '', raw: { network: 'n' } }, undefined],
  [
    { destination, raw: { network: 'n' } },
    {
      eventProps: {
        destination,
        utm_source: 'poster',
        qr_id: '7',
        network: 'n',
        source: 'poster',
        raw: '{"network":"n"}',
      },
      userProps: { utm_source: 'poster' },
    },
  ],
  [
    { destination: 'no address', raw: { ko_click_id: '', kochava_click_id: 'c', network: 'n' } },
    {
      eventProps: {
        destination: 'no address',
        network: 'n',
        click_id: 'c',
        source: 'n',
        raw: '{"ko_click_id":"","kochava_click_id":"c","network":"n"}',
      },
      userProps: {},
    },
  ],
])('a smart link %j tells analytics %j', (resolution, expected) => {
  expect(parseSmartLinkAttribution(resolution)).toEqual(expected);
});
