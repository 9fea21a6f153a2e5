import { createTooltipSchedule } from './createTooltipSchedule';

beforeEach(() => void vi.useFakeTimers({ now: Date.parse('2026-01-01') }));
afterEach(() => void vi.useRealTimers());

const startApp = () => {
  const app = { isDue: false, ...createTooltipSchedule((isDue) => void (app.isDue = isDue)) };
  app.start();
  return app;
};

test('the assistant is introduced after four minutes, or at the start after a shorter visit, until it is dismissed', () => {
  const long = startApp();
  vi.advanceTimersByTime(239_000);
  expect(long.isDue).toBe(false);
  vi.advanceTimersByTime(1000);
  expect(long.isDue).toBe(true);
  long.leaveForeground();

  const short = startApp();
  vi.advanceTimersByTime(30_000);
  short.leaveForeground();
  vi.runAllTimers();
  expect(short.isDue).toBe(false);

  const next = startApp();
  expect(next.isDue).toBe(true);
  next.dismiss();

  const last = startApp();
  vi.runAllTimers();
  expect([next.isDue, last.isDue]).toEqual([false, false]);
});
