import type * as phone from './identityTokens';

/** A browser has no key chain: the tokens last as long as the tab. */
const key = 'identity';

export const readIdentityTokens: typeof phone.readIdentityTokens = async () => {
  const text = sessionStorage.getItem(key);
  return text ? JSON.parse(text) : undefined;
};

export const writeIdentityTokens: typeof phone.writeIdentityTokens = async (tokens) =>
  sessionStorage.setItem(key, JSON.stringify(tokens));

export const removeIdentityTokens: typeof phone.removeIdentityTokens = async () =>
  sessionStorage.removeItem(key);
