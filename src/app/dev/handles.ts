import { navigate } from '@libs/common/app/navigationRef';
import type { Permission, PermissionStatus } from '@libs/platform/device/permissions';
import { experiments } from '@libs/platform/services/experiments';
import type { ContentCard } from '@libs/platform/services/messaging';
import { clearRecordedCalls, recordedCalls } from '@libs/platform/services/recorder';
import {
  crossedGeofences,
  incomingLinks,
  setPosition,
  simulation,
  walkTrack,
} from '@libs/platform/simulator';

/**
 * For tests and for the browser's console: steers the pretended phone and shows what was sent to services.
 * What has to hold from the first moment, such as the link that the app is opened with, is set before the
 * page loads: see `tandrelStart` in simulator.ts.
 */
const handles = {
  /** A link reaches the running app from outside, such as `tandrel://chatbot`. */
  openLink: (url: string) => incomingLinks.send(url),
  /** For the screens that no link and no button leads to. */
  navigate,

  goOffline: () => simulation.setState({ online: false }),
  goOnline: () => simulation.setState({ online: true }),
  leaveApp: () => simulation.setState({ appState: 'background' }),
  returnToApp: () => simulation.setState({ appState: 'active' }),

  setPosition,
  /** Resolves at the end of the track. */
  walkTrack,
  /** The phone enters a geofence, wherever it stands. */
  enterGeofence: (identifier: string) => crossedGeofences.send({ identifier, inside: true }),

  /** What a permission is now. */
  setPermission: (permission: Permission, status: PermissionStatus) =>
    simulation.setState(({ permissions }) => ({ permissions: { ...permissions, [permission]: status } })),
  /** What the user will say when asked for it. */
  answerPermission: (permission: Permission, status: PermissionStatus) =>
    simulation.setState(({ answers }) => ({ answers: { ...answers, [permission]: status } })),
  notifications: () => simulation.getState().notifications,

  /** What the experiment service answers besides its defaults. A screen sees it when it next reads its flags. */
  serveVariants: async (variants: Record<string, string>) => {
    simulation.setState({ variants });
    await experiments.fetch();
  },
  showContentCards: (contentCards: ContentCard[]) => simulation.setState({ contentCards }),

  /** What would have gone to the vendors, oldest first: all of it, or one service's part. */
  calls: recordedCalls,
  clearCalls: clearRecordedCalls,
};

declare global {
  /** Only in development, and in builds with EXPO_PUBLIC_TEST_HANDLES=on. */
  var tandrel: typeof handles;
}

globalThis.tandrel = handles;
