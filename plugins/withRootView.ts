import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';

const replaceIn = (file: string, from: string, to: string) => {
  if (!file.includes(from)) throw new Error(`The phone projects no longer contain ${from}.`);
  return file.replace(from, to);
};

/** The phones show the view that index.ts registers under this name; Expo's own projects ask for "main". */
export const withRootView: ConfigPlugin<string> = (config, name) => {
  const withAndroid = withMainActivity(config, (project) => {
    const { modResults } = project;
    modResults.contents = replaceIn(
      modResults.contents,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
    );
    return project;
  });
  return withAppDelegate(withAndroid, (project) => {
    const { modResults } = project;
    modResults.contents = replaceIn(
      modResults.contents,
      'withModuleName: "main"',
      `withModuleName: "${name}"`,
    );
    return project;
  });
};
