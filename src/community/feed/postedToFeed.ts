import { createEvent } from '@libs/platform/observable';

/** The user has posted from the feed, and comes back to see it. */
export const postedToFeed = createEvent();
