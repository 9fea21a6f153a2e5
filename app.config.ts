import type { ExpoConfig } from 'expo/config';
import { require as load } from 'tsx/cjs/api';

Object.assign(globalThis, { __DEV__: false });
const { settings } = load('./libs/settings/index.ts', __filename) as typeof import('./libs/settings');

export default ({ config }: { config: ExpoConfig }) => ({ ...config, name: settings.brand.name });
