const container = /^file:.*\/Containers\/Data\/Application\/[^/]+\/Documents\//;

/**
 * iOS moves an app's folder with each update, so a stored address may lead nowhere although the file is there.
 * Gives the address in today's folder, and any other address unchanged.
 */
export const relocateFile = (uri: string, documentDirectory: string) =>
  uri.replace(container, () => `${documentDirectory}/`);
