import type { PollResult } from '@/assistant/model/readAnswers';

import { nextPollStep } from './nextPollStep';

const result = (status: string, more = {}) => ({ status, ...more }) as PollResult;

test.each([
  [result('NOT_FOUND'), 1, { kind: 'wait', milliseconds: 4000 }],
  [result('NOT_FOUND'), 3, { kind: 'wait', milliseconds: 2000 }],
  [result('THINKING'), 89, { kind: 'wait', progress: 'THINKING' }],
  [result('THINKING'), 90, { kind: 'fail', error: { statusCode: 408 } }],
  [null, 90, { kind: 'fail', error: { statusCode: 408 } }],
  [result('COMPLETED'), 90, { kind: 'complete', completion: { assistant_message: '' } }],
  [
    result('FAILED'),
    1,
    { kind: 'fail', error: { errorDetails: 'Chat request failed', message: 'Chat service error: 500' } },
  ],
  [
    result('COMPLETED', { contextInfo: { weatherCoordinates: [[1.5, null], [null, 2, 3], null] } }),
    1,
    { completion: { context_info: { weather_coordinates: [[2, 3]], search_links: [] } } },
  ],
])('%j as result %i', (given, count, step) => {
  expect(nextPollStep(given, count)).toMatchObject(step);
});
