import * as browser from '.';
import type * as phone from '..';

test('the browser has every name that the phone has', () => {
  // The compiler checks it: TypeScript reads the phone's file, Vitest the browser's.
  const names: Record<keyof typeof phone, unknown> = browser;
  expect(Object.values(names)).not.toContain(undefined);
});
