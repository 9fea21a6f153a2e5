import { platformName } from '@libs/platform/device/platformName';
import { getInitialLink, onLink } from '@libs/platform/links/links';
import { within } from '@libs/platform/pause';
import { getInitialPushLink } from '@libs/platform/services/messaging';
import type { InitialState } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { followLink, receiveLink } from './receiveLink';

interface Start {
  /** What the link that opened the app leads to. */
  state?: InitialState;
}

/** On Android it comes like any other link. The start doesn't wait long for a silent service. */
const getPushedLink = async () => (platformName === 'ios' ? within(1000, getInitialPushLink()) : undefined);

const readStart = async (): Promise<Start> => {
  const link = (await getInitialLink()) ?? (await getPushedLink());
  return link ? { state: await receiveLink(link) } : {};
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
