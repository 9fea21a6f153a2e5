import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

/** What two packages read in place of `compileSdkVersion`, which all others do. */
const names = ['TestModule_compileSdkVersion', 'ExperimentReactNativeClient_compileSdkVersion'];

/** By themselves they are compiled for Android 12, which React Native's own parts refuse when a release is built. */
export const withCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (project) => {
    const lines = names.map((name) => `ext.${name} = ext.compileSdkVersion\n`);
    project.modResults.contents += `\n${lines.join('')}`;
    return project;
  });
