import { navigationRef } from '@libs/common/app/navigationRef';
import { KEPT_FORM, START_LINK } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { platformName } from '@libs/platform/device/platformName';
import { getInitialLink, onLink } from '@libs/platform/links/links';
import { within } from '@libs/platform/pause';
import { getInitialPushLink } from '@libs/platform/services/messaging';
import { findFocusedRoute, type InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { linkingConfig } from './linkingConfig';
import { followLink, receiveLink, showLinked } from './receiveLink';

/** Waits for the forms that were open when the phone ended the app: it is to lie over them. */
let held: InitialState | undefined;

export const showHeldLink = () => {
  const state = held;
  held = undefined;
  const root = navigationRef.getRootState();
  // In a browser it may only be the address of what is open again.
  if (!state || (root && findFocusedRoute(state)?.path === linkingConfig.getPathFromState!(root))) return;
  showLinked(state);
};

interface Start {
  /** What the link that opened the app leads to. */
  state?: InitialState;
}

/** The start doesn't wait long for a silent service. */
const getPushedLink = () => within(1000, getInitialPushLink());

/** Android also brings back an app that it has ended, as behind the camera, with the link that had once started it. */
const isAnotherLink = (link?: string) => {
  const last = Storage.getItem(START_LINK);
  if (link) Storage.setItem(START_LINK, link);
  else Storage.removeItem(START_LINK);
  return platformName === 'ios' || link !== last;
};

const readStart = async (): Promise<Start> => {
  const link = (await getInitialLink()) ?? (await getPushedLink());
  const isAnother = isAnotherLink(link);
  const hasForm = !!Storage.getItem(KEPT_FORM);
  if (!link || (hasForm && !isAnother)) return {};
  const state = await receiveLink(link);
  if (!hasForm) return { state };
  held = state;
  return {};
};

/** Follows links for as long as the app runs. Nothing until it is known where the app starts. */
export const useLinks = () => {
  const [start, setStart] = useState<Start>();
  useEffect(() => {
    void readStart()
      .catch(() => ({}))
      .then(setStart);
    return onLink((url) => void followLink(url));
  }, []);
  return start;
};
