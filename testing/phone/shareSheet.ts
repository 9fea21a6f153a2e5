import type { System } from './nativeModules';
import { adopt } from './standIn';

/** The system's own, and the package's that only Android's build has. */
export const createShareSheet = (system: System) => {
  const shared: { message?: string; url?: string }[] = [];
  const open = async (content: (typeof shared)[number]) => {
    shared.push(content);
    return adopt({ success: true, action: 'sharedAction' });
  };
  const modules: Record<string, object | null> =
    system === 'android'
      ? { ShareModule: { share: open }, RNShare: { open, isBase64File: async () => false } }
      : {
          ActionSheetManager: {
            showShareActionSheetWithOptions(
              content: (typeof shared)[number],
              _fail: unknown,
              tell: (isShared: boolean) => void,
            ) {
              shared.push(content);
              tell(true);
            },
          },
          RNShare: null,
        };
  return { shared, modules };
};
