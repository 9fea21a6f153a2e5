/*
 * Replaces `track` and `identify` of a plan by guarded versions. An event first sets off its side
 * effects, a message to the messaging service and an increment of a counter, and then goes on to
 * the original `track`. Each step has its own `safely`, so one that fails doesn't keep the next
 * from running. Install it once per plan: a second time would wrap the wrappers and count
 * everything twice.
 */
import type { AnalyticsEvent } from '@libs/platform/services/analytics';
import { logCustomEvent } from '@libs/platform/services/messaging';

import { FORWARDED_EVENT_TYPES } from './forwardedEventTypes';
import { safely } from './safely';
import type { Ampli } from './src/Ampli';

/** The user properties that count how often something happened. */
const IDENTIFY_INCREMENT_EVENTS: Record<string, string> = {
  chatbot_prompt_sent: 'chatbot_prompts_sent',
  chatbot_preloaded_prompt_sent: 'chatbot_prompts_sent',
  paddle_journal_entry_saved: 'paddle_journal_entries_created',
};

const handleTrackSideEffects = (
  plan: Ampli,
  prefix: string,
  { event_type, event_properties }: AnalyticsEvent,
) => {
  if (FORWARDED_EVENT_TYPES.has(event_type))
    safely(
      () => logCustomEvent(event_type, event_properties),
      `${prefix} Braze forward failed for ${event_type}`,
    );
  const counter = IDENTIFY_INCREMENT_EVENTS[event_type];
  if (counter)
    safely(
      () => plan.client!.identify({ add: { [counter]: 1 } }),
      `${prefix} identify increment failed for ${event_type}`,
    );
};

/** Also tells the messaging service of some events and counts some, whether or not the plan is loaded. */
export const installSideEffectInterceptor = (plan: Ampli, prefix: string) => {
  // Both originals are taken before they are replaced, or the new functions would call themselves.
  // `bind` keeps the plan as their `this`.
  const track = plan.track.bind(plan);
  const identify = plan.identify.bind(plan);

  plan.track = (event, options) => {
    handleTrackSideEffects(plan, prefix, event);
    // The second label is for a promise that rejects later, which a plain catch around the call
    // would miss.
    return safely(
      () => track(event, options),
      `${prefix} track failed for ${event.event_type}`,
      `${prefix} track promise rejected for ${event.event_type}`,
    );
  };
  plan.identify = (...args) =>
    safely(() => identify(...args), `${prefix} identify failed`, `${prefix} identify promise rejected`);
};
