import { useApolloClient } from '@apollo/client/react';
import { ampli } from '@libs/data-access/ampli';
import { ADD_REACTION, REMOVE_REACTION } from '@libs/data-access/operations/communityFeed';
import { forgetOnSignOut } from '@libs/data-access/storage/forget';
import { useTell } from '@libs/ui/toasts/useTell';
import { create } from 'zustand';

interface ReactionState {
  hasReacted: boolean;
  reactionCount: number;
}

/** Of what the user has liked or unliked in this run. It wins over what the server says of it later. */
const reactionStates = create<Record<string, ReactionState | undefined>>(() => ({}));
/** The targets with a request on its way. Each user has a set of their own. */
let sending = new Set<string>();

forgetOnSignOut(() => {
  sending = new Set();
  reactionStates.setState({}, true);
});

interface Options {
  targetType: 'journal_entry' | 'comment';
  targetUuid: string;
  initialHasReacted?: boolean | null;
  initialReactionCount?: number | null;
}

/** The likes of one thing, the same wherever it is shown. A like shows at once, and goes back if it fails. */
export const useReaction = ({ targetType, targetUuid, initialHasReacted, initialReactionCount }: Options) => {
  const client = useApolloClient();
  const { problem } = useTell();
  const key = `${targetType}:${targetUuid}`;
  const initial = { hasReacted: !!initialHasReacted, reactionCount: initialReactionCount ?? 0 };
  const shown = () => reactionStates.getState()[key] ?? initial;
  const show = (state: ReactionState) => reactionStates.setState({ [key]: state });

  const send = async (like: boolean) => {
    const variables = { targetType, targetUuid };
    if (like) await client.mutate({ mutation: ADD_REACTION, variables });
    else await client.mutate({ mutation: REMOVE_REACTION, variables });
    ampli.communityFeedReactionToggled({
      item_type: targetType === 'journal_entry' ? 'trip_report' : 'feed_item',
      item_uuid: targetUuid,
      action: like ? 'like' : 'unlike',
    });
  };

  const toggleReaction = async () => {
    let confirmed = shown();
    const { hasReacted, reactionCount } = confirmed;
    show({ hasReacted: !hasReacted, reactionCount: reactionCount + (hasReacted ? -1 : 1) });
    // Requests could overtake each other. So the running one is followed by what the user wants by then.
    const own = sending;
    const isSameUser = () => own === sending;
    if (own.has(key)) return;
    own.add(key);
    try {
      while (isSameUser() && shown().hasReacted !== confirmed.hasReacted) {
        const wanted = shown();
        await send(wanted.hasReacted);
        confirmed = wanted;
      }
    } catch {
      if (!isSameUser()) return;
      show(confirmed);
      problem('Could not save your like. Please try again.');
    } finally {
      own.delete(key);
    }
  };

  return { ...(reactionStates((states) => states[key]) ?? initial), toggleReaction };
};
