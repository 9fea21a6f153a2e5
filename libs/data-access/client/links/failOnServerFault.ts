import { ServerError } from '@apollo/client';
import { tap } from 'rxjs';

import type { Step } from './context';

/** A server may word its own breakdown as a GraphQL error. Taken for a refusal, that would cost the user a write. */
export const failOnServerFault: Step = (operation, forward) =>
  forward(operation).pipe(
    tap((result) => {
      const { response } = operation.getContext() as { response?: Response };
      if (response && response.status >= 500)
        throw new ServerError(`Received status code ${response.status}`, {
          response,
          bodyText: JSON.stringify(result),
        });
    }),
  );
