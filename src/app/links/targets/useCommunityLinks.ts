import { NO_COMMUNITY, useCommunity } from '@libs/common/app/useCommunity';
import { useErrorToast } from '@libs/common/app/useErrorToast';
import { useExperimentReady } from '@libs/data-access/experiments/ExperimentContext';
import { useEffect } from 'react';

import { removeLinkTarget } from '@/app/links/linkTargets';

/** Opens the group or the event that a link has named, for those who have the tab "Community". */
export const useCommunityLinks = (groupUuid: string | undefined, eventUuid: string | undefined) => {
  const open = useCommunity();
  const areFlagsKnown = useExperimentReady();
  const showError = useErrorToast();
  useEffect(() => {
    // A link that starts the app may be here before the flags are.
    if (!(groupUuid || eventUuid) || !(open || areFlagsKnown)) return;
    removeLinkTarget('group');
    removeLinkTarget('event');
    if (!open) showError(NO_COMMUNITY);
    else if (eventUuid) open('EventDetail', { eventUuid });
    else if (groupUuid) open('GroupDetail', { groupUuid });
  }, [groupUuid, eventUuid, open, areFlagsKnown, showError]);
};
