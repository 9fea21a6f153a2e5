/** The first shadow of what lies over a screen: an edge that shows dark on dark, where other shadows don't. */
export const HAIRLINE = '0px 0px 0px 1px #80808033';
