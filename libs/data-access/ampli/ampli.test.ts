/*
 * Calls the tracking plans and compares what the recorder saw of the analytics and messaging
 * services. `ampli` is loaded once for the whole file, while `qmAmpli` stays unloaded on purpose
 * of its test. The later tests build plans of their own, to break a client or to switch loading on
 * and off without touching the shared ones.
 */
import type { AnalyticsClient } from '@libs/platform/services/analytics';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';

import { ampli, qmAmpli } from '.';
import { makeSafeAmpli } from './makeSafeAmpli';
import { createAmpli } from './src/Ampli';
import { takes } from './src/eventTable';

const notLoaded = 'ERROR: Ampli is not yet initialized. Have you called ampli.load() on app start?';
const project = { version: '1', planId: '', key: 'key', testKey: '' };
/**
 * Stays in place for the whole file; only its calls are cleared between tests.
 */
const errors = vi.spyOn(console, 'error').mockReturnValue();
/**
 * Flattens each record to 'service call' followed by its arguments, so whole sequences can be
 * compared as lists.
 */
const calls = () => recordedCalls().map(({ service, call, args }) => [`${service} ${call}`, ...args]);

ampli.load({ environment: 'production', client: { configuration: { disableCookies: true } } });
/**
 * Taken right after loading, because `beforeEach` clears the recorder before the first test runs.
 */
const [start] = calls();

beforeEach(() => {
  clearRecordedCalls();
  errors.mockClear();
});

test('the plan tells the service its version', () => {
  expect(start).toMatchObject([
    'analytics init',
    undefined,
    { plan: { version: '35' }, disableCookies: true },
  ]);
});

test('events arrive under their names, with their properties', () => {
  ampli.map3DToggled({ map_is_3d: true });
  ampli.conditions10DayToggled({ toggled: true });
  ampli.mapSearchTapped();
  ampli.mapSearchCancel();
  ampli.identify('ann', { att: false });
  // The messaging service hears of an event before analytics does, and only of the forwarded
  // types: of these four events just `map_3d_toggled` goes to both.
  expect(calls()).toEqual([
    ['messaging logCustomEvent', 'map_3d_toggled', { map_is_3d: true }],
    ['analytics track', { event_type: 'map_3d_toggled', event_properties: { map_is_3d: true } }, undefined],
    [
      'analytics track',
      { event_type: 'conditions_10_day_toggled', event_properties: { toggled: true } },
      undefined,
    ],
    ['analytics track', { event_type: 'map_search_tapped', event_properties: undefined }, undefined],
    ['analytics track', { event_type: 'map_search_cancel' }, undefined],
    ['analytics identify', { set: { att: false } }, { user_id: 'ann' }],
  ]);
});

test('prompts to the assistant are counted, whichever way they came', () => {
  ampli.chatbotPromptSent({ prompt_body: 'Where to?' });
  ampli.chatbotPreloadedPromptSent({ prompt_body: 'Where to?' });
  // Both kinds of prompt raise the same user property, so two prompts make two increments of 1.
  const counted = ['analytics identify', { add: { chatbot_prompts_sent: 1 } }, undefined];
  expect(calls().filter(([call]) => call === 'analytics identify')).toEqual([counted, counted]);
});

test('of the other brand’s plan only the messaging service gets events, and that is no error', async () => {
  // The plan is never loaded here, yet the call must still return a promise that settles, or the
  // `await` below would hang.
  const { promise } = qmAmpli.journalEntryStarted({ entry_type: 'map_fab' });
  qmAmpli.shopDashboardViewed({ shop_uuid: 's1' });
  await promise;
  expect(calls()).toEqual([['messaging logCustomEvent', 'journal_entry_started', { entry_type: 'map_fab' }]]);
  expect(errors).not.toHaveBeenCalled();
});

test('nothing that fails reaches the caller', async () => {
  const broken = new Error('broken');
  const events = { route_saved: takes<'public'>() };
  // Covers both ways to fail: `track` returns a promise that rejects, `identify` throws at once.
  const client = {
    track: () => ({ promise: Promise.reject(broken) }),
    identify: () => {
      throw broken;
    },
  } as unknown as AnalyticsClient;
  const plan = makeSafeAmpli(() => createAmpli(events, project), 'Tandrel');
  plan.load({ client: { instance: client } });

  // Not awaited, so its rejection is logged during the awaits that follow.
  plan.routeSaved({ public: true });
  await plan.identify().promise;
  // The cast is needed because this plan's table has only `route_saved`, so its type doesn't know
  // the method.
  await (plan as unknown as typeof ampli).routeSaveFailed().promise;
  // `await` asks the proxy for `then`. If it got the function for missing methods, that would be
  // called without ever resolving, and the test would hang here.
  expect(await plan).toBe(plan);
  expect(errors.mock.calls).toEqual(
    expect.arrayContaining([
      ['[Ampli:Tandrel] track promise rejected for route_saved', broken],
      ['[Ampli:Tandrel] identify failed', broken],
      [expect.stringContaining('called missing method "routeSaveFailed"')],
    ]),
  );
});

test('a plan can be switched off and on, and needs a key', () => {
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  const plan = createAmpli({}, project);
  plan.flush();
  expect(errors).toHaveBeenCalledWith(notLoaded);
  // The environment 'default' doesn't load this plan but logs what `load` requires, so the next
  // call starts it for the first time.
  plan.load({ environment: 'default' });
  expect(errors).toHaveBeenCalledWith(expect.stringContaining('ampli.load() requires'));
  plan.load({ environment: 'production' });
  plan.load({ disabled: true });
  plan.flush();
  plan.load({});
  plan.flush();
  expect(warnings).toHaveBeenCalledTimes(2);
  // Of three flushes only the last is recorded: the first came before loading, the second while
  // the plan was disabled. Loading again must not start the service a second time, hence the
  // single init.
  expect(calls().map(([call]) => call)).toEqual(['analytics init', 'analytics flush']);
});
