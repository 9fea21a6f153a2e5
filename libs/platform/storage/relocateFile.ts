const appFolder = /file:[^"]*\/Containers\/Data\/Application\/[^/]+\//g;

/**
 * iOS moves an app's folder with each update, so a stored address may lead nowhere although the file is there.
 * Gives an address, or a text with several, for today's folder. Any other address stays as it is.
 */
export const relocateFile = (text: string, documentDirectory: string) =>
  text.replace(appFolder, () => documentDirectory.replace(/[^/]*$/, ''));
