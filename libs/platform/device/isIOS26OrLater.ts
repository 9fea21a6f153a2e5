import { systemVersion } from './device';
import { platformName } from './platformName';

/** From there on the system draws its own large titles and round header buttons. */
export const isIOS26OrLater = platformName === 'ios' && Number.parseFloat(systemVersion) >= 26;
