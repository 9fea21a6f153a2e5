import { NO_COMMUNITY, useCommunity } from '@libs/common/app/useCommunity';
import { useExperimentReady } from '@libs/data-access/experiments/ExperimentContext';
import { useTell } from '@libs/ui/toasts/useTell';
import { useEffect } from 'react';

import { removeLinkTarget } from '@/app/links/linkTargets';

/** Opens the group or the event that a link has named, for those who have the tab "Community". */
export const useCommunityLinks = (groupUuid: string | undefined, eventUuid: string | undefined) => {
  const open = useCommunity();
  const areFlagsKnown = useExperimentReady();
  const { problem } = useTell();
  useEffect(() => {
    // A link that starts the app may be here before the flags are.
    if (!(groupUuid || eventUuid) || !(open || areFlagsKnown)) return;
    removeLinkTarget('group');
    removeLinkTarget('event');
    if (!open) problem(NO_COMMUNITY);
    else if (eventUuid) open('EventDetail', { eventUuid });
    else if (groupUuid) open('GroupDetail', { groupUuid });
  }, [groupUuid, eventUuid, open, areFlagsKnown, problem]);
};
