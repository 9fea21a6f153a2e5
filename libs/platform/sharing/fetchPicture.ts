import { abortAfter } from '../pause';
import { writeFile } from '../storage/files';

/** Puts a picture into that file, in place of an earlier one. False when it doesn't come within the limit. */
export const fetchPicture = async (address: string, file: string, limitMs: number) => {
  try {
    const bytes = await abortAfter(limitMs, async (signal) => {
      const answer = await fetch(address, { signal });
      if (answer.status !== 200) throw new Error('Failed to download image');
      return answer.arrayBuffer();
    });
    await writeFile(file, new Uint8Array(bytes));
    return true;
  } catch (error) {
    console.error('Download Error:', error);
    return false;
  }
};
