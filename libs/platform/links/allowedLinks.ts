import { settings } from '@libs/settings';

const schemeOf = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1]?.toLowerCase();

export const isOwnLink = (url: string) => settings.schemes.includes(schemeOf(url) ?? '');

/** Links come from other users and from servers: no scripts, files or other apps' schemes. */
export const isAllowedLink = (url: string) =>
  isOwnLink(url) || ['http', 'https', 'tel', 'mailto'].includes(schemeOf(url) ?? '');
