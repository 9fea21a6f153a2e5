import { type ConfigPlugin, withAppDelegate, withMainActivity } from 'expo/config-plugins';

import { replaceIn } from './replaceIn';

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
    const provider = 'ExpoReactNativeFactoryProvider {\n';
    modResults.contents = replaceIn(
      modResults.contents,
      provider,
      `${provider}  let reactNativeFactoryModuleName = "${name}"\n`,
    );
    return project;
  });
};
