import type * as phone from './photoTags';
import { readJpegTags } from './readJpegTags';

/** A browser's file chooser gives the file and no tags. */
export const photoTagsOf: typeof phone.photoTagsOf = async ({ file }) =>
  file ? readJpegTags(await file.slice(0, 256 * 1024).arrayBuffer()) : {};
