import { settings } from '@libs/settings';

import { isOnline } from '../network/connectivity';
import { abortAfter } from '../pause';

const TIME_LIMIT_MS = 15_000;

interface CommentReport {
  commentUuid: string;
  reason: string;
  details: string;
  reporterUuid?: string | null;
}

/** Hands a report to the people who review comments. Fails unless their service says that it has it. */
export const reportComment = async (report: CommentReport) => {
  if (!isOnline()) throw new Error('There is no connection.');
  const answer = await abortAfter(TIME_LIMIT_MS, (signal) =>
    fetch(settings.services.commentReports, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(report),
      signal,
    }),
  );
  if (!answer.ok) throw new Error(`The support service answered ${answer.status}.`);
};
