import { tap } from 'rxjs';

import type { Step } from './context';

/** Silent in release builds, as all debug output is. */
export const logErrors: Step = (operation, forward) =>
  forward(operation).pipe(
    tap({
      next: ({ errors }) =>
        errors?.forEach(({ message, locations, path }) =>
          console.debug('[GraphQL error]: Message:', message, ', Location:', locations, ', Path:', path),
        ),
      error: (error) => console.debug(`[Network error] ${operation.operationName}:`, error),
    }),
  );
