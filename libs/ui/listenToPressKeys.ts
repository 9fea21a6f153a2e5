/** Only browsers need it. Called once, when the app starts. */
export const listenToPressKeys = () => undefined;

/** What was pressed last, if it was with a browser's keyboard, and then all that lay around it. */
export const pressedByKey = (): readonly HTMLElement[] => [];
