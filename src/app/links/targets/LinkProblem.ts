/** Why a link can't be opened, in words for the user. */
export class LinkProblem extends Error {}
