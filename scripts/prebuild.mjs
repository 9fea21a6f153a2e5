// Makes the projects for Android and iOS as a build would, in a folder of its own: Expo also rewrites package.json.
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { fail, runNode, tool } from './commands.mjs';

const folder = mkdtempSync(join(tmpdir(), 'prebuild-'));
process.on('exit', () => rmSync(folder, { recursive: true }));
for (const path of ['package.json', 'app.config.ts', 'assets', 'plugins', 'libs/settings']) {
  cpSync(path, join(folder, path), { recursive: true });
}
symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
const firebase = join(folder, 'google-services.json');
writeFileSync(firebase, JSON.stringify({ project_info: { project_number: '1234' } }));

const template = resolve('node_modules/expo/template.tgz');
const { ok, output } = await runNode(
  tool('expo', 'prebuild', folder, '--no-install', '--template', template),
  {
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_PUBLIC_WEBSITE: 'https://www.tandrel.example',
    GOOGLE_SERVICES_FILE: firebase,
  },
);
if (!ok) fail(output);

const android = (path) => readFileSync(join(folder, 'android/app', path), 'utf8');
const manifest = android('src/main/AndroidManifest.xml');
const promises = {
  'has one receiver of push messages':
    manifest.match(/MESSAGING_EVENT/g)?.length === 1 && manifest.includes('.PushReceiver'),
  'can compile that receiver': android('build.gradle').includes('firebase-messaging'),
  'knows its Firebase project': android('src/main/res/values/braze.xml').includes('>1234<'),
  'claims only paths of the web host':
    !/android:host="www\.tandrel\.example"\s*\/>/.test(manifest) && manifest.includes('"/waterbody/"'),
};
const broken = Object.keys(promises).filter((name) => !promises[name]);
if (broken.length > 0) fail(`The Android project no longer ${broken.join(', or ')}.`);
