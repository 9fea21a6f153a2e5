// How much code the phone or the browser has to load.
import { codeSize } from '../sizes.mjs';
import { tell } from './support/figures';

for (const platform of ['web', 'android', 'ios'])
  tell(`${platform} bundle`, codeSize(platform) ?? 'not made');
