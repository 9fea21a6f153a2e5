import { simulation } from '@libs/platform/simulator';
import { act, render } from '@testing-library/react';

import { withStyleRetry } from './withStyleRetry';

const STYLE = 'https://maps.example/satellite';
type Props = { styleURL: string; onDidFinishLoadingStyle?: () => void; onMapLoadingError?: () => void };

/** A phone's map, which loads a style whenever its address changes and is silent when that fails. */
const openMap = () => {
  const drawn: Props[] = [];
  const Map = withStyleRetry((props: Props) => void drawn.push(props));
  const onError = vi.fn();
  render(<Map styleURL={STYLE} onMapLoadingError={onError} />);
  return {
    onError,
    sdk: () => drawn.at(-1)!,
    loads: () =>
      drawn.filter(({ styleURL }, index) => styleURL === STYLE && drawn[index - 1]?.styleURL !== STYLE)
        .length,
  };
};
const pass = (seconds: number) => {
  for (let second = 0; second < seconds; second += 1) act(() => void vi.advanceTimersByTime(1000));
};
const setOnline = (online: boolean) => act(() => simulation.setState({ online }));

beforeEach(() => {
  vi.useFakeTimers();
  setOnline(true);
});
afterEach(() => vi.useRealTimers());

test('a style that does not come is reported, and asked for until it does', () => {
  const { onError, sdk, loads } = openMap();
  pass(11);
  expect([onError.mock.calls.length, loads()]).toEqual([1, 1]);
  pass(20);
  expect(loads()).toBe(3);
  sdk().onDidFinishLoadingStyle?.();
  pass(120);
  expect([sdk().styleURL, loads()]).toEqual([STYLE, 3]);
});

test('without a signal it waits for one', () => {
  setOnline(false);
  const { loads } = openMap();
  pass(120);
  expect(loads()).toBe(1);
  setOnline(true);
  pass(1);
  expect(loads()).toBe(2);
});

test('a map that has its style is left alone, whatever tiles fail and signals go', () => {
  const { onError, sdk, loads } = openMap();
  sdk().onMapLoadingError?.();
  sdk().onDidFinishLoadingStyle?.();
  setOnline(false);
  setOnline(true);
  pass(120);
  expect([onError.mock.calls.length, loads()]).toEqual([0, 1]);
});
