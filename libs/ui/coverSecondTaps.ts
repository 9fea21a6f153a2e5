/** Only browsers need it. Called once, when the app starts. */
export const coverSecondTaps = () => undefined;
