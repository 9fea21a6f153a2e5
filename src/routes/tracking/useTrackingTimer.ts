import { useUnits } from '@libs/common/units';
import { everyInView } from '@libs/platform/device/everyInView';
import { useEffect, useState } from 'react';

import { elapsedTime, type TrackingSessionState } from './session';
import { formatDistance, formatElapsedTime } from './trackingFormats';
import { useTrackingSession } from './TrackingProvider';

/** Milliseconds recorded. It counts on while the recording runs. */
export const useTrackingTimer = ({
  state,
  startedAt,
  pausedAt,
  totalPauseDurationMs,
}: TrackingSessionState) => {
  const [elapsed, setElapsed] = useState(() =>
    elapsedTime({ startedAt, pausedAt, totalPauseDurationMs }, Date.now()),
  );
  useEffect(() => {
    const count = () => setElapsed(elapsedTime({ startedAt, pausedAt, totalPauseDurationMs }, Date.now()));
    if (state === 'RECORDING') return everyInView(1000, count);
    return count();
  }, [state, startedAt, pausedAt, totalPauseDurationMs]);
  return elapsed;
};

/** Time and distance of the recording, as they are shown. */
export const useTrackingTexts = () => {
  const session = useTrackingSession((whole) => whole);
  return {
    elapsedTime: formatElapsedTime(useTrackingTimer(session)),
    distance: formatDistance(session.stats.distanceMiles, useUnits().system),
  };
};
