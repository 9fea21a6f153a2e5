import { settings } from '@libs/settings';

import type * as phone from './platformName';

export const platformName: typeof phone.platformName = settings.browserPlatform;
export const isBrowser = true;
