import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

import { replaceIn } from './replaceIn';

/**
 * Between a restart of the phone and its first unlocking, nothing that the app has stored can be read. What is opened then
 * stays empty for as long as the process lives, so our code waits for the window.
 *
 * A release has no menu for developers, and React Native's own default for it would end the app there.
 */
const start = `
    let stored = NSHomeDirectory() + "/Documents/mmkv/background-geofences"
    let isLocked = FileManager.default.fileExists(atPath: stored) && FileHandle(forReadingAtPath: stored) == nil
    if launchOptions?[.location] != nil && !isLocked {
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
