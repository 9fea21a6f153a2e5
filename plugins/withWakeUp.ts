import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

import { replaceIn } from './replaceIn';

/** A release has no menu for developers, and React Native's own default for it would end the app there. */
const start = `
    if launchOptions?[.location] != nil {
      factory.rootViewFactory.initializeReactHost(
        launchOptions: nil,
        bundleConfiguration: factory.bundleConfiguration,
        devMenuConfiguration: factory.devMenuConfiguration ?? RCTDevMenuConfiguration())
    }
`;

/**
 * An iPhone wakes the ended app when its user reaches a place or moves on, but draws no window, with which our code would
 * start. So it starts by itself then, and a later window joins it.
 */
export const withWakeUp: ConfigPlugin = (config) =>
  withAppDelegate(config, (project) => {
    const { modResults } = project;
    const made = '    reactNativeFactory = factory\n';
    modResults.contents = replaceIn(modResults.contents, made, `${made}${start}`);
    return project;
  });
