import * as myWaters from './myWaters';

/** What shows a write before the server has answered it, and keeps the lists right once it has. */
export const updaters = { ...myWaters };
