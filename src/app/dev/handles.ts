import { experiments } from '@libs/platform/services/experiments';
import type { ContentCard } from '@libs/platform/services/messaging';
import {
  clearRecordedCalls,
  type RecordedCall,
  recordedCalls,
  type Service,
} from '@libs/platform/services/recorder';
import { incomingLinks, simulation } from '@libs/platform/simulator';

/**
 * For tests and for the browser's console: steers the pretended phone and shows what was sent to services.
 * What has to hold from the first moment goes into `tandrelStart`, see simulator.ts.
 */
const handles = {
  /** A link reaches the running app from outside, such as `tandrel://chatbot`. */
  openLink: (url: string) => incomingLinks.send(url),

  goOffline: () => simulation.setState({ online: false }),
  goOnline: () => simulation.setState({ online: true }),

  /** What the experiment service answers besides its defaults. A screen sees it when it next reads its flags. */
  serveVariants: async (variants: Record<string, string>) => {
    simulation.setState({ variants });
    await experiments.fetch();
  },
  showContentCards: (contentCards: ContentCard[]) => simulation.setState({ contentCards }),

  /** What would have gone to the vendors, oldest first. */
  calls: (service?: Service): RecordedCall[] => recordedCalls(service),
  clearCalls: clearRecordedCalls,
};

declare global {
  /** Only in development, and in builds with EXPO_PUBLIC_TEST_HANDLES=on. */
  var tandrel: typeof handles;
}

globalThis.tandrel = handles;
