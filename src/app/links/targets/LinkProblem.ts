/** Why a link can't be opened, in words for the user. */
export class LinkProblem extends Error {}

export const OFFLINE = "You're offline. Open the link again when you have a connection.";
