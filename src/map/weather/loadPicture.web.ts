import { abortAfter } from '@libs/platform/pause';

import type * as phone from './loadPicture';

/** The browser keeps what it has fetched. React Native's own way would hold each picture in memory for good. */
export const loadPicture: typeof phone.loadPicture = (address) =>
  abortAfter(10_000, async (signal) => void (await (await fetch(address, { signal })).arrayBuffer()));
