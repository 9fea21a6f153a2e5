import { KEPT_FORM } from '@libs/data-access/storage/keys';
import { Storage } from '@libs/data-access/storage/storage';
import { getInitialLink, isNewStart, onLink } from '@libs/platform/links/links';
import { within } from '@libs/platform/pause';
import { getInitialPushLink } from '@libs/platform/services/messaging';
import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { followLink, receiveLink, showLinked } from './receiveLink';

interface Start {
  /** What the link that opened the app leads to. */
  state?: InitialState;
}

/** The start doesn't wait long for a silent service. */
const getPushedLink = () => within(1000, getInitialPushLink());

const readStart = async (): Promise<Start> => {
  const link = isNewStart() ? ((await getInitialLink()) ?? (await getPushedLink())) : undefined;
  const state = link ? await receiveLink(link) : undefined;
  if (!state || !Storage.getItem(KEPT_FORM)) return { state };
  showLinked(state);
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
