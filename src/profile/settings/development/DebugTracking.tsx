/*
 * Shows a page of diagnostic readings from the background location service and the device. The
 * readings table pairs each title with an async read, and each Value runs its own, so one slow or
 * failing call doesn't hold up the others.
 */
import { appVersion, buildNumber, isTablet, systemVersion } from '@libs/platform/device/device';
import { platformName } from '@libs/platform/device/platformName';
import { backgroundLocation as service } from '@libs/platform/location/backgroundLocation';
import { Titled } from '@libs/ui/sections/Titled';
import { useEffect, useState } from 'react';

import { Hint, Page } from '@/profile/parts/Page';

import { withoutToken } from './storageEntries';

/**
 * Keeps a long track readable: of 30 positions it shows 0 to 9 and 20 to 29.
 */
const firstAndLast = <Item,>(items: Item[]) => [...items.slice(0, 10), ...items.slice(-10)];

interface Reading {
  title: string;
  /** Until the service has answered, and when it fails. */
  start?: string;
  read: () => Promise<unknown>;
}

const readings: Reading[] = [
  { title: 'Location Count:', start: '0', read: () => service.countPositions() },
  { title: 'Odometer:', start: '0', read: () => service.getOdometer() },
  { title: 'State:', read: () => service.getState() },
  {
    title: 'Device Info:',
    // Async only to fit the type of read; these values are at hand already.
    read: async () => ({ platformName, systemVersion, isTablet, appVersion, buildNumber }),
  },
  { title: 'Geofences:', read: () => service.getGeofences() },
  { title: 'Locations:', read: () => service.getPositions().then(firstAndLast) },
];

const Value = ({ title, start = '', read }: Reading) => {
  const [text, setText] = useState(start);
  // The functions in readings are made once, at module level, so read keeps its identity and the
  // effect runs once per mount. Made during a render, they would start a new read after each
  // setText. A rejection is swallowed and leaves the start text standing.
  useEffect(() => {
    read().then(
      (value) => setText(withoutToken(JSON.stringify(value, null, 2))),
      () => undefined,
    );
  }, [read]);
  return (
    <Titled title={title}>
      <Hint>{text}</Hint>
    </Titled>
  );
};

/** What the background location service tells of itself when the screen opens. It changes nothing. */
export const DebugTracking = () => (
  <Page>
    {readings.map((reading) => (
      <Value key={reading.title} {...reading} />
    ))}
  </Page>
);
