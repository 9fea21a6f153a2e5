import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store';

export interface IdentityTokens {
  accessToken: string;
  idToken: string;
  refreshToken: string;
}

/** One entry each: the phone's key chain may refuse more than 2 KB. */
const names = ['accessToken', 'idToken', 'refreshToken'] as const;
const entry = (name: string) => `identity.${name}`;

export const readIdentityTokens = async (): Promise<IdentityTokens | undefined> => {
  const [accessToken, idToken, refreshToken] = await Promise.all(
    names.map((name) => getItemAsync(entry(name))),
  );
  return accessToken && idToken && refreshToken ? { accessToken, idToken, refreshToken } : undefined;
};

export const writeIdentityTokens = async (tokens: IdentityTokens) => {
  await Promise.all(names.map((name) => setItemAsync(entry(name), tokens[name])));
};

export const removeIdentityTokens = async () => {
  await Promise.all(names.map((name) => deleteItemAsync(entry(name))));
};
