import { ampli } from '@libs/data-access/ampli';
import { checkStoreVersion } from '@libs/platform/appStore/storeVersion';
import { showAlert } from '@libs/platform/dialogs/dialogs';
import { openLink } from '@libs/platform/links/links';

/** Urges the user to update when the store has a newer version, at every start until they do. */
export const checkVersion = async () => {
  try {
    const { isNeeded, storeUrl } = await checkStoreVersion();
    if (!isNeeded) return;
    ampli.updatePromptViewed();
    await showAlert(
      'Your Version is Outdated',
      'Some features may not work as expected. Update now to get the latest features and improvements.',
      [
        {
          text: 'Remind Me Later',
          style: 'cancel',
          onPress: () => ampli.updatePromptRemindMeLaterTapped(),
        },
        {
          text: 'Update Now',
          onPress: () => {
            ampli.updatePromptUpdateNowTapped();
            void openLink(storeUrl);
          },
        },
      ],
    );
  } catch (error) {
    console.warn('Version check failed:', error);
  }
};
