/** Phones have a splash screen of their own: see app.config.ts. */
export const SplashCover = () => null;
