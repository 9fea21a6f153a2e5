import { abortAfter } from '@libs/platform/pause';

import type { PackOptions, PackStatus } from '../../offlineTypes';
import { packFiles } from './packFiles';
import { packCache } from './packRecords';

const PARALLEL = 6;
const LIMIT_MS = 60_000;

const download = async (address: string, cache: Cache, signal: AbortSignal) => {
  const stored = await cache.match(address);
  if (stored) return (await stored.arrayBuffer()).byteLength;
  const load = async (limited: AbortSignal) => {
    const answer = await fetch(address, { signal: limited });
    // A style may name a sprite or a font that the server lacks. The map does without it too.
    if (!answer.ok && answer.status !== 404) throw new Error(`${answer.status} for ${address}`);
    return { content: answer.ok ? await answer.arrayBuffer() : undefined, headers: answer.headers };
  };
  const { content, headers } = await abortAfter(LIMIT_MS, load, signal);
  // An empty tile comes as 204, which Cache Storage refuses.
  if (content) await cache.put(address, new Response(content, { headers }));
  return content?.byteLength ?? 0;
};

/** Loads what a pack still lacks, and reports after each file. Ends early when the signal says so. */
export const downloadPack = async (
  options: PackOptions,
  signal: AbortSignal,
  onProgress: (status: PackStatus) => void,
) => {
  const files = await packFiles(options, signal);
  const cache = await caches.open(packCache(options.name));
  let completedResourceCount = 0;
  let completedResourceSize = 0;

  const remaining = files.values();
  const worker = async () => {
    for (const address of remaining) {
      completedResourceSize += await download(address, cache, signal);
      completedResourceCount += 1;
      if (signal.aborted) return;
      const isComplete = completedResourceCount === files.length;
      onProgress({
        name: options.name,
        state: isComplete ? 'complete' : 'active',
        percentage: (100 * completedResourceCount) / files.length,
        completedResourceCount,
        requiredResourceCount: files.length,
        completedResourceSize,
      });
    }
  };
  await Promise.all(Array.from({ length: PARALLEL }, worker));
};
