import { createEvent } from '@libs/platform/observable';

/**
 * The server has refused a write that its form called saved, perhaps days ago: the lists no longer show it, and
 * the user must hear why.
 */
export const refusedWrites = createEvent<{ id: string; text?: string }>();
