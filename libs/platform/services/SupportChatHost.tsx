/** Draws the support chat where the vendor doesn't: in the browser. Mounted once, at the root. */
export const SupportChatHost = () => null;
