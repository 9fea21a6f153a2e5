import { Linking } from 'react-native';

import { isBrowser, platformName } from '../device/platformName';
import { showActionSheet } from '../dialogs/dialogs';
import { openLink } from './links';

interface Place {
  latitude: number;
  longitude: number;
}

const apps: [string, (place: string) => string][] = [
  ['Apple Maps', (place) => `https://maps.apple.com/?daddr=${place}`],
  ['Google Maps', (place) => `https://www.google.com/maps/dir/?api=1&destination=${place}`],
];

/** Lets the user choose the maps app that leads to a place. False when they back out or nothing opens. */
export const openInMaps = async ({ latitude, longitude }: Place) => {
  const place = `${latitude},${longitude}`;
  // Android has a chooser of its own, with every maps app on the phone.
  if (platformName === 'android' && !isBrowser)
    return Linking.openURL(`geo:${place}?q=${place}`).then(
      () => true,
      () => false,
    );
  const buttons = [...apps.map(([text]) => ({ text })), { text: 'Cancel', style: 'cancel' as const }];
  const app = apps[await showActionSheet(buttons, { title: 'Open in maps' })];
  return app ? openLink(app[1](place)) : false;
};
