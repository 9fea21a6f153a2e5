import { everyInView } from '@libs/platform/device/everyInView';
import { isSameMinute } from 'date-fns/isSameMinute';
import { useEffect, useState } from 'react';

const latest = (before: Date) => {
  const now = new Date();
  return isSameMinute(before, now) ? before : now;
};

/** The time, to the minute. */
export const useNow = () => {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => everyInView(60_000, () => setNow(latest)), []);
  return now;
};
