import { address, text } from './env';

/** Where the maker and its app are found. */
export const companyOf = (brand: { id: string; appId: string }) => ({
  /** Users with an e-mail address of this domain see the tools for development. */
  staffDomain: text('EXPO_PUBLIC_STAFF_DOMAIN', `staff.${brand.id}.example`),
  socialPage: address('EXPO_PUBLIC_SOCIAL_PAGE', `https://social.example/${brand.id}`),
  storePages: {
    ios: address('EXPO_PUBLIC_IOS_STORE_PAGE', `https://store.example/${brand.id}`),
    android: address(
      'EXPO_PUBLIC_ANDROID_STORE_PAGE',
      `https://play.google.com/store/apps/details?id=${brand.appId}`,
    ),
  },
});
