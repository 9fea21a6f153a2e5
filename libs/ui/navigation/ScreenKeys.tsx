/** First in a screen. Phones lead nobody into it by keys. */
export const ScreenKeys = () => null;
