/**
 * What the build's environment says, as texts. Metro replaces each `process.env.EXPO_PUBLIC_…` by its value,
 * so every name has to stand here in full.
 */
const env: Record<string, string | undefined> = {
  EXPO_PUBLIC_BRAND: process.env.EXPO_PUBLIC_BRAND,
  EXPO_PUBLIC_BACKEND: process.env.EXPO_PUBLIC_BACKEND,
  EXPO_PUBLIC_MAP_API: process.env.EXPO_PUBLIC_MAP_API,
  EXPO_PUBLIC_MAP_TOKEN: process.env.EXPO_PUBLIC_MAP_TOKEN,
  EXPO_PUBLIC_BROWSER_PLATFORM: process.env.EXPO_PUBLIC_BROWSER_PLATFORM,
  EXPO_PUBLIC_TEST_HANDLES: process.env.EXPO_PUBLIC_TEST_HANDLES,
};

type Name = keyof typeof env;

export const text = (name: Name, fallback: string): string => env[name] || fallback;

export const oneOf = <Choice extends string>(name: Name, choices: readonly Choice[]): Choice => {
  const value = env[name] || choices[0]!;
  const choice = choices.find((each) => each === value);
  if (!choice) throw new Error(`${name} is "${value}". Set it to one of: ${choices.join(', ')}.`);
  return choice;
};

/** An address without a slash at its end; `/` means the server that sent the page. */
export const address = (name: Name, fallback: string): string => {
  const value = env[name] || fallback;
  if (value === '/') return globalThis.location?.origin ?? '';
  if (!/^https?:\/\/[^/]/.test(value))
    throw new Error(`${name} is "${value}". Set it to an address such as http://127.0.0.1:4000, or to /.`);
  return value.replace(/\/+$/, '');
};
