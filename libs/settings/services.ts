import { address, text } from './env';

/** The tracking plans refuse an empty key. With this one they load, and the analytics client sends nothing. */
const silentKey = '0'.repeat(32);

/**
 * The vendors' services. Without its key a service stays silent: calls do nothing and never fail.
 * What has an address is served by the backend as long as no other one is set.
 */
export const servicesFor = (backend: string) => ({
  /** One project for each brand's tracking plan; the test key is for builds that aren't released. */
  analytics: {
    tandrel: {
      key: text('EXPO_PUBLIC_ANALYTICS_TANDREL_KEY', silentKey),
      testKey: text('EXPO_PUBLIC_ANALYTICS_TANDREL_TEST_KEY', silentKey),
      planId: text('EXPO_PUBLIC_ANALYTICS_TANDREL_PLAN_ID', '00000000-0000-0000-0000-000000000000'),
    },
    quillmere: {
      key: text('EXPO_PUBLIC_ANALYTICS_QUILLMERE_KEY', silentKey),
      testKey: text('EXPO_PUBLIC_ANALYTICS_QUILLMERE_TEST_KEY', silentKey),
      planId: text('EXPO_PUBLIC_ANALYTICS_QUILLMERE_PLAN_ID', '00000000-0000-0000-0000-000000000000'),
    },
  },
  /** Without a key, flags and variants come from localVariants.ts. */
  experiments: { key: text('EXPO_PUBLIC_EXPERIMENTS_KEY', '') },
  crashReports: { dsn: text('EXPO_PUBLIC_CRASH_REPORTS_DSN', '') },
  attribution: {
    iosApp: text('EXPO_PUBLIC_ATTRIBUTION_IOS_APP', ''),
    androidApp: text('EXPO_PUBLIC_ATTRIBUTION_ANDROID_APP', ''),
    /** What shared smart links begin with: the service's host for the brand and the link's id. */
    smartLink: address('EXPO_PUBLIC_SMART_LINK', 'https://links.tandrel.example/share'),
  },
  messaging: {
    iosKey: text('EXPO_PUBLIC_MESSAGING_IOS_KEY', ''),
    androidKey: text('EXPO_PUBLIC_MESSAGING_ANDROID_KEY', ''),
    endpoint: text('EXPO_PUBLIC_MESSAGING_ENDPOINT', ''),
  },
  supportChat: {
    app: text('EXPO_PUBLIC_SUPPORT_CHAT_APP', ''),
    iosKey: text('EXPO_PUBLIC_SUPPORT_CHAT_IOS_KEY', ''),
    androidKey: text('EXPO_PUBLIC_SUPPORT_CHAT_ANDROID_KEY', ''),
  },
  /** Takes reported comments for the support team, as JSON by POST. */
  commentReports: address('EXPO_PUBLIC_COMMENT_REPORTS', `${backend}/support/comment-reports`),
  /** The identity provider's hosted sign-in page for Apple and Google. */
  identity: {
    host: address('EXPO_PUBLIC_SIGN_IN_HOST', backend),
    client: text('EXPO_PUBLIC_SIGN_IN_CLIENT', 'local'),
  },
  hostedSearch: {
    host: address('EXPO_PUBLIC_SEARCH_HOST', backend),
    app: text('EXPO_PUBLIC_SEARCH_APP', 'local'),
    key: text('EXPO_PUBLIC_SEARCH_KEY', 'local'),
  },
});
