import { failure, json } from '../http/replies';
import type { Route } from '../http/router';

/** The support service's door for reported comments. Nobody reviews them here. */
export const commentReportRoutes: Route[] = [
  [
    'POST',
    '/support/comment-reports',
    async ({ request }) => {
      const report = (await request.json().catch(() => null)) as Record<string, unknown> | null;
      return report?.commentUuid && report.reason
        ? json({ received: true })
        : failure(400, 'A report needs "commentUuid" and "reason".');
    },
  ],
];
