import { USER_CANCELLED } from '@libs/common/app/shareItem';
import { qmAmpli } from '@libs/data-access/ampli';
import { captureException } from '@libs/platform/services/crashReports';
import { share } from '@libs/platform/sharing/share';
import { documentDirectory, writeFile } from '@libs/platform/storage/files';

import { type Catch, getPreferredSpecies } from '@/journal/model/catches';

const DOWNLOAD_FAILED = 'Failed to download image';

const buildShareUrl = (uuid: string) => `quillmereapp://journal/${uuid}`;

const downloadImage = async (uri: string) => {
  try {
    const response = await fetch(uri);
    if (response.status !== 200) throw new Error(DOWNLOAD_FAILED);
    const file = `${documentDirectory}/image.jpg`;
    await writeFile(file, new Uint8Array(await response.arrayBuffer()));
    return file;
  } catch (error) {
    console.error('Download Error:', error);
    return undefined;
  }
};

/** Offers the picture and the link to other apps. */
export const shareCatch = async (fish: Catch) => {
  const { uuid, uri } = fish;
  const fail = (reason: string) =>
    void qmAmpli.journalEntryShareFailure({ entry_uuid: uuid, journal_entry_share_failure_reason: reason });
  if (!uri || uri === 'PLACEHOLDER') return fail('Image URI not available');

  qmAmpli.journalEntryShareTapped({ entry_uuid: uuid });
  const picture = uri.startsWith('file:') ? uri : await downloadImage(uri);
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
