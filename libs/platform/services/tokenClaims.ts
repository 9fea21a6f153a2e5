/** What a three-part token says about its user. It is read, not checked: that's the server's work. */
export const tokenClaims = (token: string): Record<string, unknown> => {
  const text = atob((token.split('.')[1] ?? '').replaceAll('-', '+').replaceAll('_', '/'));
  const bytes = Uint8Array.from(text, (character) => character.charCodeAt(0));
  return JSON.parse(new TextDecoder().decode(bytes));
};
