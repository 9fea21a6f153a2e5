/**
 * What the build's environment says, as texts. Metro replaces each `process.env.EXPO_PUBLIC_…` by its value,
 * so every name has to stand here in full.
 */
const env = {
  EXPO_PUBLIC_BRAND: process.env.EXPO_PUBLIC_BRAND,
  EXPO_PUBLIC_BACKEND: process.env.EXPO_PUBLIC_BACKEND,
  EXPO_PUBLIC_MAP_API: process.env.EXPO_PUBLIC_MAP_API,
  EXPO_PUBLIC_MAP_TOKEN: process.env.EXPO_PUBLIC_MAP_TOKEN,
  EXPO_PUBLIC_MAP_ACCOUNT: process.env.EXPO_PUBLIC_MAP_ACCOUNT,
  EXPO_PUBLIC_TILESETS: process.env.EXPO_PUBLIC_TILESETS,
  EXPO_PUBLIC_TOPOGRAPHIC_OFFLINE_STYLE: process.env.EXPO_PUBLIC_TOPOGRAPHIC_OFFLINE_STYLE,
  EXPO_PUBLIC_RACE_STYLE: process.env.EXPO_PUBLIC_RACE_STYLE,
  EXPO_PUBLIC_RACE_OFFLINE_STYLE: process.env.EXPO_PUBLIC_RACE_OFFLINE_STYLE,
  EXPO_PUBLIC_BROWSER_PLATFORM: process.env.EXPO_PUBLIC_BROWSER_PLATFORM,
  EXPO_PUBLIC_TEST_HANDLES: process.env.EXPO_PUBLIC_TEST_HANDLES,
  EXPO_PUBLIC_ANALYTICS_TANDREL_KEY: process.env.EXPO_PUBLIC_ANALYTICS_TANDREL_KEY,
  EXPO_PUBLIC_ANALYTICS_TANDREL_TEST_KEY: process.env.EXPO_PUBLIC_ANALYTICS_TANDREL_TEST_KEY,
  EXPO_PUBLIC_ANALYTICS_TANDREL_PLAN_ID: process.env.EXPO_PUBLIC_ANALYTICS_TANDREL_PLAN_ID,
  EXPO_PUBLIC_ANALYTICS_QUILLMERE_KEY: process.env.EXPO_PUBLIC_ANALYTICS_QUILLMERE_KEY,
  EXPO_PUBLIC_ANALYTICS_QUILLMERE_TEST_KEY: process.env.EXPO_PUBLIC_ANALYTICS_QUILLMERE_TEST_KEY,
  EXPO_PUBLIC_ANALYTICS_QUILLMERE_PLAN_ID: process.env.EXPO_PUBLIC_ANALYTICS_QUILLMERE_PLAN_ID,
  EXPO_PUBLIC_EXPERIMENTS_KEY: process.env.EXPO_PUBLIC_EXPERIMENTS_KEY,
  EXPO_PUBLIC_CRASH_REPORTS_DSN: process.env.EXPO_PUBLIC_CRASH_REPORTS_DSN,
  EXPO_PUBLIC_ATTRIBUTION_IOS_APP: process.env.EXPO_PUBLIC_ATTRIBUTION_IOS_APP,
  EXPO_PUBLIC_ATTRIBUTION_ANDROID_APP: process.env.EXPO_PUBLIC_ATTRIBUTION_ANDROID_APP,
  EXPO_PUBLIC_SMART_LINK: process.env.EXPO_PUBLIC_SMART_LINK,
  EXPO_PUBLIC_MESSAGING_IOS_KEY: process.env.EXPO_PUBLIC_MESSAGING_IOS_KEY,
  EXPO_PUBLIC_MESSAGING_ANDROID_KEY: process.env.EXPO_PUBLIC_MESSAGING_ANDROID_KEY,
  EXPO_PUBLIC_MESSAGING_ENDPOINT: process.env.EXPO_PUBLIC_MESSAGING_ENDPOINT,
  EXPO_PUBLIC_SUPPORT_CHAT_APP: process.env.EXPO_PUBLIC_SUPPORT_CHAT_APP,
  EXPO_PUBLIC_SUPPORT_CHAT_IOS_KEY: process.env.EXPO_PUBLIC_SUPPORT_CHAT_IOS_KEY,
  EXPO_PUBLIC_SUPPORT_CHAT_ANDROID_KEY: process.env.EXPO_PUBLIC_SUPPORT_CHAT_ANDROID_KEY,
  EXPO_PUBLIC_COMMENT_REPORTS: process.env.EXPO_PUBLIC_COMMENT_REPORTS,
  EXPO_PUBLIC_SIGN_IN_HOST: process.env.EXPO_PUBLIC_SIGN_IN_HOST,
  EXPO_PUBLIC_SIGN_IN_CLIENT: process.env.EXPO_PUBLIC_SIGN_IN_CLIENT,
  EXPO_PUBLIC_SEARCH_HOST: process.env.EXPO_PUBLIC_SEARCH_HOST,
  EXPO_PUBLIC_SEARCH_APP: process.env.EXPO_PUBLIC_SEARCH_APP,
  EXPO_PUBLIC_SEARCH_KEY: process.env.EXPO_PUBLIC_SEARCH_KEY,
  EXPO_PUBLIC_WEATHER_HOST: process.env.EXPO_PUBLIC_WEATHER_HOST,
  EXPO_PUBLIC_WEATHER_KEY: process.env.EXPO_PUBLIC_WEATHER_KEY,
  EXPO_PUBLIC_WIND_HOST: process.env.EXPO_PUBLIC_WIND_HOST,
  EXPO_PUBLIC_WILDFIRE_INFO: process.env.EXPO_PUBLIC_WILDFIRE_INFO,
  EXPO_PUBLIC_PARCELS_HOST: process.env.EXPO_PUBLIC_PARCELS_HOST,
  EXPO_PUBLIC_PARCELS_TOKEN: process.env.EXPO_PUBLIC_PARCELS_TOKEN,
  EXPO_PUBLIC_PARCELS_LAYER: process.env.EXPO_PUBLIC_PARCELS_LAYER,
  EXPO_PUBLIC_STREET_PICTURES_HOST: process.env.EXPO_PUBLIC_STREET_PICTURES_HOST,
  EXPO_PUBLIC_STREET_PICTURES_KEY: process.env.EXPO_PUBLIC_STREET_PICTURES_KEY,
  EXPO_PUBLIC_PUBLIC_IP: process.env.EXPO_PUBLIC_PUBLIC_IP,
  EXPO_PUBLIC_FILES_HOST: process.env.EXPO_PUBLIC_FILES_HOST,
  EXPO_PUBLIC_CONTENT_HOST: process.env.EXPO_PUBLIC_CONTENT_HOST,
  EXPO_PUBLIC_FISH_MEASURING_HOST: process.env.EXPO_PUBLIC_FISH_MEASURING_HOST,
  EXPO_PUBLIC_STAFF_DOMAIN: process.env.EXPO_PUBLIC_STAFF_DOMAIN,
  EXPO_PUBLIC_SOCIAL_PAGE: process.env.EXPO_PUBLIC_SOCIAL_PAGE,
  EXPO_PUBLIC_IOS_STORE_PAGE: process.env.EXPO_PUBLIC_IOS_STORE_PAGE,
  EXPO_PUBLIC_ANDROID_STORE_PAGE: process.env.EXPO_PUBLIC_ANDROID_STORE_PAGE,
  EXPO_PUBLIC_WEBSITE: process.env.EXPO_PUBLIC_WEBSITE,
  EXPO_PUBLIC_ENDANGERED_RIVERS: process.env.EXPO_PUBLIC_ENDANGERED_RIVERS,
  EXPO_PUBLIC_DEPTH_CHARTS_SITE: process.env.EXPO_PUBLIC_DEPTH_CHARTS_SITE,
  EXPO_PUBLIC_REEL_SHOP: process.env.EXPO_PUBLIC_REEL_SHOP,
  EXPO_PUBLIC_WYOMING_SITE: process.env.EXPO_PUBLIC_WYOMING_SITE,
  EXPO_PUBLIC_TU_SITE: process.env.EXPO_PUBLIC_TU_SITE,
  EXPO_PUBLIC_ZUZADEZA_SITE: process.env.EXPO_PUBLIC_ZUZADEZA_SITE,
  EXPO_PUBLIC_CALTROUT_SITE: process.env.EXPO_PUBLIC_CALTROUT_SITE,
  EXPO_PUBLIC_SAMPLING_SITES_INDEX: process.env.EXPO_PUBLIC_SAMPLING_SITES_INDEX,
  EXPO_PUBLIC_SAMPLING_SITES_TILESET: process.env.EXPO_PUBLIC_SAMPLING_SITES_TILESET,
  EXPO_PUBLIC_PARTNER_SITES_INDEX: process.env.EXPO_PUBLIC_PARTNER_SITES_INDEX,
  EXPO_PUBLIC_PARTNER_SITES_TILESET: process.env.EXPO_PUBLIC_PARTNER_SITES_TILESET,
};

type Name = keyof typeof env;

export const text = (name: Name, fallback: string): string => env[name] || fallback;

export const oneOf = <Choice extends string>(name: Name, choices: readonly Choice[]): Choice => {
  const value = env[name] || choices[0]!;
  const choice = choices.find((each) => each === value);
  if (!choice) throw new Error(`${name} is "${value}". Set it to one of: ${choices.join(', ')}.`);
  return choice;
};

/** Values by their keys, written as `key=value,key=value`. */
export const pairs = (name: Name, keys: string[]): Record<string, string> =>
  Object.fromEntries(
    (env[name] || undefined)?.split(',').map((pair) => {
      const [key = '', value] = pair.split('=').map((part) => part.trim());
      if (keys.includes(key) && value) return [key, value];
      throw new Error(`${name} holds "${pair}". Write key=value, with one of: ${keys.join(', ')}.`);
    }) ?? [],
  );

/** An address without a slash at its end; `/` means the server that sent the page. */
export const address = (name: Name, fallback: string): string => {
  const value = env[name];
  if (!value) return fallback;
  if (value === '/') return globalThis.location?.origin ?? '';
  if (!/^https?:\/\/[^/]/.test(value))
    throw new Error(`${name} is "${value}". Set it to an address such as http://127.0.0.1:4000, or to /.`);
  return value.replace(/\/+$/, '');
};
