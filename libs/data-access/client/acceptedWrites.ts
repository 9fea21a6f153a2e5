import { createEvent } from '@libs/platform/observable';

/**
 * The server has taken a write, named by its operation; "ImportFile" for an imported file. For what the server
 * draws from the user's records and the cache knows nothing of, such as the tiles of their routes.
 */
export const acceptedWrites = createEvent<string>();
