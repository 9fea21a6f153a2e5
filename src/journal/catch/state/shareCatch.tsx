import { USER_CANCELLED } from '@libs/common/app/shareItem';
import { qmAmpli } from '@libs/data-access/ampli';
import { captureException } from '@libs/platform/services/crashReports';
import { fetchPicture } from '@libs/platform/sharing/fetchPicture';
import { share } from '@libs/platform/sharing/share';
import { documentDirectory } from '@libs/platform/storage/files';
import { DefaultToast, ErrorToast, type ToastContext, UNTIL_HIDDEN } from '@libs/ui/toasts';
import type { ContextType } from 'react';

import { type Catch, getPreferredSpecies } from '@/journal/model/catches';

type Toasts = Pick<ContextType<typeof ToastContext>, 'showToast' | 'hideToast'>;

const DOWNLOAD_FAILED = 'Failed to download image';

const buildShareUrl = (uuid: string) => `quillmereapp://journal/${uuid}`;

/** The picture is what is shared, so it may take a while. */
const PICTURE_LIMIT_MS = 20_000;

const downloadImage = async (uri: string, { showToast, hideToast }: Toasts) => {
  showToast(<DefaultToast>Loading the photo…</DefaultToast>, UNTIL_HIDDEN);
  const file = `${documentDirectory}/image.jpg`;
  const isThere = await fetchPicture(uri, file, PICTURE_LIMIT_MS);
  hideToast();
  return isThere ? file : undefined;
};

/** Offers the picture and the link to other apps. */
export const shareCatch = async (fish: Catch, toasts: Toasts) => {
  const { uuid, uri } = fish;
  const fail = (reason: string) => {
    qmAmpli.journalEntryShareFailure({ entry_uuid: uuid, journal_entry_share_failure_reason: reason });
    if (reason === USER_CANCELLED) return;
    const text =
      reason === DOWNLOAD_FAILED
        ? 'The photo could not be loaded. Try again with a better signal.'
        : 'This could not be shared.';
    toasts.showToast(<ErrorToast>{text}</ErrorToast>, 5000);
  };
  if (!uri || uri === 'PLACEHOLDER') return fail('Image URI not available');

  qmAmpli.journalEntryShareTapped({ entry_uuid: uuid });
  const picture = uri.startsWith('file:') ? uri : await downloadImage(uri, toasts);
  if (!picture) return fail(DOWNLOAD_FAILED);
  try {
    if (!(await share({ message: buildShareUrl(uuid), picture }))) return fail(USER_CANCELLED);
    return void qmAmpli.journalEntryShareSuccess({
      entry_id: uuid,
      entry_type: 'gallery_fab',
      fly_pattern: fish.flyPattern ?? '',
      gear_type: fish.anglingMethod ?? '',
      species: getPreferredSpecies(fish) ?? '',
    });
  } catch (error) {
    // Only the uuid: a catch's place and notes are nobody else's business.
    captureException(error, {
      extra: { message: `Failed to share journal image: ${error}. Image: ${uuid}` },
    });
    return fail(error instanceof Error ? error.message : String(error));
  }
};
