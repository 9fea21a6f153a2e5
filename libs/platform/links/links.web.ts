import { settings } from '@libs/settings';

import { showAlert } from '../dialogs/dialogs';
import { incomingLinks, simulation } from '../simulator';
import { isAllowedLink, isOwnLink } from './allowedLinks';
import type * as phone from './links';

/** The page's own address counts as a link into the app: `/saved/routes` is `tandrel://saved/routes`. */
const pageLink = () => {
  const path = `${location.pathname}${location.search}`.replace(/^\/+/, '');
  return path ? `${settings.scheme}://${path}` : null;
};
const opened = pageLink(); // before navigation changes the address

export const getInitialLink: typeof phone.getInitialLink = async () =>
  simulation.getState().initialLink ?? opened;

/** A page is opened by its address alone. */
export const isNewStart: typeof phone.isNewStart = () => true;

export const onLink: typeof phone.onLink = incomingLinks.listen;

export const openLink: typeof phone.openLink = async (url) => {
  if (!isAllowedLink(url)) return false;
  if (isOwnLink(url)) incomingLinks.send(url);
  else if (/^https?:/i.test(url)) window.open(url, '_blank', 'noopener');
  else location.assign(url);
  return true;
};

export const openSystemSettings: typeof phone.openSystemSettings = async () => {
  await showAlert('Browser settings', 'Change what this page may do at the left end of the address bar.');
};

export const openLocationSettings: typeof phone.openLocationSettings = openSystemSettings;
